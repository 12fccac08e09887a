export default {
  title: 'Ajouter un appareil',
  tip: 'Astuce',
  tip_description:
    "L'appli ne trouve que les appareils sous tension qui n'appartiennent encore à aucun réseau. Le vôtre a déjà servi ? Réinitialisez-le d'abord.",
  asleep:
    "Il manque un interrupteur ou un capteur ? Appuyez sur l'un de ses boutons ou passez la main devant pour le réveiller.",
  scanning: {
    environment: "Recherche d'appareils près de vous...",
    empty: 'Aucun nouvel appareil trouvé',
    empty_placeholder: {
      description: 'Aucun appareil trouvé',
      button: 'Relancer la recherche',
    },
  },
};
