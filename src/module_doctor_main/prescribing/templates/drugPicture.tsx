/*
 * Draws the first picture of a drug's comma-separated list, so `a.png,b.png` gives `a.png`, with a
 * stock picture for errors.
 */
import type { ReactElement } from 'react';
import type { MedicineSearchItemModel } from '@/api_repository/models';
import { W } from '@/core/screen';
import { WidgetImage } from '@/ui_kit';

export const drugPicture = ({ images = '' }: MedicineSearchItemModel): ReactElement =>
  WidgetImage.getImageRect(6, W(80), images.split(',')[0]!, W(80), { errorPic: 'images/common_medicine.png' });
