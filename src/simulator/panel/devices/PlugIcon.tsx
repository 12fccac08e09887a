/** The plug of a device: whoever pulls it takes the power from what is behind it. */
export const PlugIcon = ({ isIn }: { isIn: boolean }) => (
  <svg
    aria-hidden
    width={20}
    height={20}
    viewBox="0 0 24 24"
    fill="none"
    stroke="currentcolor"
    strokeWidth={1.8}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <path d="M9 3v5M15 3v5M6 8h12v3a6 6 0 0 1-12 0zM12 17v4" />
    {isIn ? null : <path d="M4 4l16 16" />}
  </svg>
);
