/*
 * Builds the card that the states of a medical record share, with the texts, label and action
 * given by the caller.
 */
import type { ReactElement } from 'react';
import { WidgetImage } from '@/ui_kit';
import { ActionCard } from '../frame/ActionCard';
import './records.css';

export class CasePRContent {
  /** The card of a medical record. */
  static systemDocumentEdit(diagnosis: string, suggestion: string, label: string, onTap: () => void): ReactElement {
    // Diagnosis and suggestion form one text with a newline between, which stays when the
    // suggestion is empty.
    return (
      <ActionCard label={label} onTap={onTap}>
        <div className="record-card" style={{ backgroundImage: WidgetImage.assetImage('images/im_document_background.png') }}>
          <h3>
            {WidgetImage.asset('images/im_message_document_edit_blue.png')}
            诊疗病历
          </h3>
          <p>{`${diagnosis} \n${suggestion}`}</p>
        </div>
      </ActionCard>
    );
  }
}
