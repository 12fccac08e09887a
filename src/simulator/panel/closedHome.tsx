import styles from './closedHome.module.css';

const reasons = {
  /** A second tab would get in the way of the first one. */
  'open elsewhere': {
    title: 'The home is open in another tab',
    advice: 'Go on there, or close that tab: then it opens here.',
  },
  'nothing can be stored': {
    title: 'The home has nowhere to stay',
    advice:
      'Your browser stores nothing for this page. Allow cookies and site data for it in the browser’s settings, then reload the page.',
  },
};

export type Reason = keyof typeof reasons;

/** What stands in place of the home, which can't be opened here. */
export const closedHome = (reason: Reason) => () => (
  <main className={styles.page}>
    <h1>{reasons[reason].title}</h1>
    <p>{reasons[reason].advice}</p>
  </main>
);
