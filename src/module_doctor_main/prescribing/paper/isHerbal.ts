/*
 * Recognises a herbal prescription by type code '002'; a missing code counts as not herbal.
 */
import type { MedicineSuggestContentModel } from '@/api_repository/models';

export const isHerbal = ({ rpTypeCode }: MedicineSuggestContentModel): boolean => rpTypeCode === '002';
