/*
 * Hands the group's combined output to the shared colour run page as its light.
 */
import { ColorRunPage } from '@/ui/controls/ColorRunPage';
import { groupPage } from '@/ui/navigation/pagesAbout';

export const GroupControlColorRunScreen = groupPage('GroupControlColorRunScreen', ({ group }) => (
  <ColorRunPage light={group.output} />
));
