/*
 * Draws the logo at a fixed size and presents it to screen readers as a single picture.
 */
import { HStack } from '@/design-system';
import { Drawing } from './Drawing';

/**
 * An entry is spread into `Drawing` whole, so its keys must be props there.
 */
const logos = {
  default: { name: 'logo/logo', width: 100, height: 49 },
  singleLine: { name: 'logo/singleLine', width: 150, height: 21 },
} as const;

export const Logo = ({ variant = 'default' }: { variant?: keyof typeof logos }) => (
  <HStack flex alignItems="center" justifyContent="center" accessible role="img" aria-label="Linvo Mesh">
    <Drawing {...logos[variant]} />
  </HStack>
);

export const SingleLineLogo = () => <Logo variant="singleLine" />;
