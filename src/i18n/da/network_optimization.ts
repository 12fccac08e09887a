export default {
  title: 'Hurtigere forbindelse mulig',
  hint: 'Opdater dine enheders forbindelsesindstillinger, så de reagerer hurtigere og mere pålideligt.',
  button: 'Optimer netværk',
};
