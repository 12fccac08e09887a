export default {
  title: 'Snellere verbinding mogelijk',
  hint: 'Werk de verbindingsinstellingen van je apparaten bij, zodat ze sneller en betrouwbaarder reageren.',
  button: 'Netwerk optimaliseren',
};
