import styles from './Phone.module.css';
import { useKeyboardHeight, useSchemeOfApp } from './usePhone';

const ROWS = ['qwertyuiop', 'asdfghjkl', 'zxcvbnm'];

/** What covers the lower part of the app while somebody types. The real keyboard does the typing. */
export function PhoneKeyboard() {
  const height = useKeyboardHeight();
  const scheme = useSchemeOfApp();
  if (height === 0) return null;
  return (
    <div aria-hidden data-scheme={scheme} className={styles.keyboard} style={{ height }}>
      {ROWS.map((row) => (
        <div key={row}>
          {Array.from(row, (letter) => (
            <span key={letter}>{letter}</span>
          ))}
        </div>
      ))}
      <div>
        <span className={styles.space} />
      </div>
    </div>
  );
}
