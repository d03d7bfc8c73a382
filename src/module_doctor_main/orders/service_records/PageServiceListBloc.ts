/*
 * Hands the shared counts logic a loader that makes a new repository per call.
 */
import { VideoManagerRepository } from '@/api_repository/video_manager';
import { CountsBloc } from '../CountsBloc';

export class PageServiceListBloc extends CountsBloc {
  constructor() {
    super(() => new VideoManagerRepository().myServiceRedCount());
  }
}
