export default {
  settings: {
    kiosk: {
      title: 'avec PIN',
    },
    pin: {
      entry: {
        error: 'PIN incorrect. Veuillez réessayer.',
        mismatch: 'Les deux codes PIN sont différents. Veuillez recommencer.',
      },
      unlock: {
        title: 'Déverrouiller',
        description: 'Entrer votre PIN pour déverrouiller',
      },
      lock: {
        title: {
          set: 'Définir le PIN',
          repeat: 'Répéter le PIN',
        },
        description: {
          set: "Choisissez un PIN. Il vous sera demandé pour déverrouiller l'appli.",
          repeat: 'Saisissez à nouveau votre PIN.',
        },
      },
    },
    info: {
      description:
        'Le mode verrouillé protège votre réseau contre les modifications involontaires : il permet seulement de commander vos appareils',
      header: 'Verrouiller',
      activate: 'Activer',
    },
  },
  alert: {
    title: 'Droits insuffisants',
    description: 'Voulez-vous obtenir des droits de déverrouillage ?',
    button: {
      cancel: 'Annuler',
      go_to_settings: 'Réglages',
    },
  },
};
