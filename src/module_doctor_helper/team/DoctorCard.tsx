/*
 * Draws a doctor as a card with picture, name, title, department, hospital and specialities. The
 * team list gives it a tap handler, the search for new members a button as its action.
 */
import type { ReactNode } from 'react';
import type { TeamMemberListItemModel } from '@/api_repository/models';
import { W } from '@/core/screen';
import { WidgetImage } from '@/ui_kit';
import './team.css';

interface Props {
  doctor: TeamMemberListItemModel;
  /** A tap on the card. */
  onTap?: () => void;
  /** Stands beside the name. */
  action?: ReactNode;
}

/**
 * The handler onTap sits on a button around the name, and without it the name is plain text.
 * Missing fields become empty strings, so that the card doesn't print "undefined".
 */
export function DoctorCard({ doctor, onTap, action }: Props) {
  const { avatar = '', doctorName = '', technicalName = '', departmentName = '', hospitalName = '', goodAt = '' } = doctor;
  return (
    <article className="team-doctor">
      {WidgetImage.getImageCircle(avatar, W(54), { errorPic: 'images/common_default_avatar.png' })}
      <div className="team-doctor-name">
        {onTap ? (
          <button type="button" onClick={onTap}>
            {doctorName}
          </button>
        ) : (
          <strong>{doctorName}</strong>
        )}
        <p>{`${technicalName} | ${departmentName}`}</p>
      </div>
      {action}
      <div className="team-doctor-work">
        <p>{hospitalName}</p>
        <p>{`擅长：${goodAt}`}</p>
      </div>
    </article>
  );
}
