import styles from './OpenElsewhere.module.css';

/** For a second tab, which would get in the way of the first one. */
export const OpenElsewhere = () => (
  <main className={styles.page}>
    <h1>The home is open in another tab</h1>
    <p>Go on there, or close that tab: then it opens here.</p>
  </main>
);
