/*
 * Renders `WebContainer` as the default export and passes on its `params`.
 */
import { WebContainer } from './web-container';

export { params } from './web-container';

export default function WebPage() {
  return <WebContainer />;
}
