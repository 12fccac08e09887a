/**
 * Supplies the French texts for setting up a device: progress steps, port and sensor
 * configuration, pairing an EnOcean switch, waking battery devices and the offer to connect a new
 * switch at once. The four loading steps are numbered in the order the user reads them: connect,
 * configure, receive information, finish. Pairing has two routes, by QR code or by learning the
 * switch's signal, and the button texts under autocommission let the user change from one to the
 * other.
 */
export default {
  storage: 'Mémoire',
  after_setup_quick_group: {
    title: 'Le connecter tout de suite ?',
    description:
      "Choisissez les appareils que votre nouvel interrupteur doit commander. L'appli les réunit dans un groupe.",
    hint: "Vous pouvez changer ce choix à tout moment sur la page de l'interrupteur.",
    skip_button: 'Pas maintenant',
    start_button: 'Choisir les appareils',
  },
  heading: {
    ports: 'Ports',
    sensors: 'Capteurs',
    enocean: 'EnOcean',
    sensors_empty: 'Aucun capteur',
  },
  enocean: {
    qr_description: "Scannez le QR code au dos de l'interrupteur",
    detail: {
      device_id_title: "ID de l'appareil",
      unlink_button: "Déconnecter l'interrupteur",
      title: 'Interrupteur EnOcean',
    },
    autocommission: {
      description:
        "Suivez les étapes de l'image. L'interrupteur est prêt dès que l'appareil a reçu son signal.",
      wait_label: "En attente de l'interrupteur...",
      button: {
        autocommission_instead: "Utiliser plutôt l'apprentissage",
        qr_instead: 'Scanner plutôt le QR code',
      },
    },
    pairing: {
      title: 'Interrupteur EnOcean',
      subtitle: "Permet d'ajouter un interrupteur EnOcean à cet appareil",
    },
    limit: {
      title: 'EnOcean indisponible',
      description:
        'Les ports occupent trop de mémoire pour ajouter un interrupteur EnOcean. Utilisez moins de ports pour lui faire de la place.',
    },
  },
  loading: {
    title: "Configuration de l'appareil",
    step_1: "Connexion à l'appareil",
    step_2: "Configuration de l'appareil",
    step_3: "Réception des informations de l'appareil",
    step_4: 'Fin de la configuration',
    optional: 'Facultatif',
  },
  success: {
    title: 'Mission accomplie !',
    description: "L'appareil est prêt à l'emploi dans votre réseau",
  },
  removal: {
    title: 'Supprimer de votre réseau ?',
    text: 'Ces éléments seront supprimés de votre réseau, de ses groupes et de ses scènes : {{names}}',
  },
  wakeup: {
    title: 'Réveiller : {{deviceName}}',
    remote: "Maintenez un bouton de la télécommande enfoncé jusqu'à ce qu'elle soit connectée.",
    wallswitch: "Maintenez un bouton de l'interrupteur enfoncé jusqu'à ce qu'il soit connecté.",
    furnitureSwitch:
      "Maintenez un bouton de l'interrupteur de meuble enfoncé jusqu'à ce qu'il soit connecté.",
    furnitureSensor: "Passez la main devant le capteur de meuble jusqu'à ce qu'il soit connecté.",
  },
  sensor_port: {
    enable: 'Port capteur',
    info: 'Activez-le si un capteur est branché',
  },
};
