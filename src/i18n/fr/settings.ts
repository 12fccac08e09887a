export default {
  lock: 'Verrouiller',
  share: 'Partager',
  disconnect: 'Quitter',
  about_title: "À propos de l'appli",
  unlock: 'Déverrouiller',
  connect: 'Connecter',
  section: {
    about: 'À propos',
  },
  item: {
    rooms: 'Pièces',
    expert: 'Réglages experts',
    about: 'À propos',
    demo: 'Mode démo',
    debug: 'Journaux de débogage',
    network: 'Réseau',
    terms: "Conditions d'utilisation",
    feedback: 'Votre avis',
    privacy: 'Confidentialité',
    help: "Aide et mode d'emploi",
    power_settings: 'Après une coupure de courant',
    firmware_updates: 'Mises à jour du firmware',
    add_device: 'Ajouter un appareil',
    whats_new: 'Quoi de neuf ?',
    version: 'Version',
    theme: 'Thème',
    network_settings: 'Réglages du réseau',
    appearance: 'Apparence',
  },
  mode: {
    control: 'Mode commande',
    setup: 'Mode installation',
    locked: 'Mode verrouillé',
    switch: {
      confirm: 'Changer',
      to: {
        setup: {
          title: 'Passer en mode installation ?',
          description:
            'Le mode installation est fait pour les professionnels. Vous y ajoutez et configurez les appareils.',
        },
        control: {
          title: 'Passer en mode commande ?',
          description: 'Vous pouvez revenir au mode installation à tout moment.',
        },
      },
    },
  },
  theme: {
    system: 'Comme le téléphone',
    light: 'Clair',
    dark: 'Sombre',
  },
  appearance: {
    device_details: {
      title: 'Détails des appareils',
      default: 'Standard',
      extended: 'Étendus',
    },
  },
  presets: {
    title: 'Ambiances',
    description: 'Modifier les ambiances de ce réseau',
    light_settings: {
      title: 'Réglages de la lumière',
      brightness: 'Luminosité',
      temperature: 'Température de couleur',
      color: 'Couleur',
      save: 'Enregistrer sur tous les appareils',
    },
    progress: {
      success: {
        title: 'Mission accomplie !',
        subtitle: "L'ambiance a été enregistrée",
      },
      abort_alert: {
        title: 'Veuillez patienter',
        description:
          "L'ambiance est encore en cours d'enregistrement sur vos appareils. Attendez la fin et gardez l'appli ouverte.",
      },
      unreachable: {
        no_connection: 'Appareils injoignables',
        info: "Certains appareils ne répondent pas. Vérifiez qu'ils sont alimentés et approchez-vous. L'appli continue d'essayer.",
      },
      updating: {
        title: "Enregistrement de l'ambiance",
      },
    },
  },
};
