import { WebContainer } from './web-container';

export default function WebPage() {
  return <WebContainer />;
}
