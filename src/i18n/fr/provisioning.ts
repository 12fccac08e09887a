export default {
  title: "Ajouter l'appareil",
  error_retry_button: 'Réessayer',
  connection_error: {
    title: 'Erreur de connexion',
    instructions: `Veuillez vérifier :
- Votre téléphone est-il près de l'appareil ? Ne le bougez pas.
- L'appareil est-il alimenté ?
- Fonctionne-t-il sur pile ? Appuyez sur l'un de ses boutons pour le réveiller.
- Sa LED clignote-t-elle régulièrement ?`,
  },
  configuration_error: {
    title: 'Erreur de configuration',
    instructions:
      "La configuration n'a pas pu être terminée. Veuillez réessayer. Si cela ne suffit pas, réinitialisez l'appareil.",
    unconfigured: "La configuration de cet appareil n'a pas été terminée. Réessayez ou supprimez l'appareil.",
  },
  v3: {
    naming: {
      placeholder: 'Nom : {{deviceDefaultName}}',
      unique_warning_label: 'Un appareil porte déjà ce nom',
    },
    room: {
      title: 'Choisir une pièce',
      button: 'Ajouter au réseau',
    },
  },
  device: {
    notification_complete: 'Appareil ajouté',
  },
  loading: {
    step_1: "Connexion à l'appareil",
    step_2: "Réception des informations de l'appareil",
    step_3: "Configuration de l'appareil",
    abort_alert: {
      title: 'Veuillez patienter',
      description:
        "Si vous arrêtez maintenant, l'appareil peut devenir inutilisable. Attendez la fin et gardez l'appli ouverte.",
    },
  },
  provisioning_error: {
    title: 'Appareil non ajouté',
    instructions:
      "L'appareil n'a pas pu être ajouté à votre réseau. Tenez votre téléphone tout près et réessayez. Si cela ne suffit pas, réinitialisez l'appareil.",
  },
  returning: {
    title: 'Est-ce votre appareil ?',
    description:
      "{{deviceName}} semble de retour, mais avec une nouvelle identité. Répondez oui seulement si personne d'autre n'installe un appareil à proximité en ce moment : il recevra les clés de votre réseau. Votre réponse vaut pour tous les appareils qui reviennent maintenant.",
    own: "Oui, c'est le mien",
    foreign: 'Non',
    waiting: 'Attend votre réponse',
    waiting_hint:
      "L'appareil est peut-être de retour. Dites s'il est à vous, pour que l'appli puisse continuer.",
  },
};
