import { useLandscape } from '@/platform/landscape';
import { WebContainer } from '../web-page/web-container';

export { params } from '../web-page/web-container';

export default function WebPageLandscape() {
  useLandscape();
  return <WebContainer landscape />;
}
