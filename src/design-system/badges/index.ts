export { Badge } from './Badge';
export { BadgeContainer } from './BadgeContainer';
export { useBadgeLabel } from './useBadgeLabel';
