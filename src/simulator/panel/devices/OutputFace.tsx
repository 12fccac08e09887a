import type { CSSProperties } from 'react';
import { Icon } from '../Icon';
import type { OutputLook } from './DeviceLook';
import styles from './OutputFace.module.css';

interface Props {
  look: Pick<OutputLook, 'icon' | 'isOn' | 'light' | 'fade'>;
  isLarge?: boolean;
}

/** What a device looks like: a lamp shines in its own light, and fades as slowly as the device does. */
export function OutputFace({ look: { icon, isOn, light, fade }, isLarge = false }: Props) {
  const variables = {
    '--light': light?.color,
    '--level': light && light.level > 0 ? 0.35 + 0.65 * light.level : 0,
    '--fade': `${Math.max(fade, 250)}ms`,
  } as CSSProperties;
  return (
    <span
      aria-hidden
      className={styles.face}
      data-large={isLarge}
      data-on={isOn}
      data-lamp={light !== undefined}
      style={variables}
    >
      {light ? <span className={styles.glow} /> : null}
      <span className={styles.icon}>
        <Icon kind={icon} size={isLarge ? 28 : 20} />
      </span>
    </span>
  );
}
