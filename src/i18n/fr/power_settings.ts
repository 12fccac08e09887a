export default {
  header: 'Après une coupure de courant',
  configured: 'Appareils configurés',
  failed: 'Appareils en échec',
  not_supported: "Cet appareil n'a pas de réglage pour les coupures de courant.",
  not_supported_short: 'Non pris en charge',
  turn: {
    off: {
      title: 'Éteint',
      description: 'Les lumières restent éteintes',
    },
    on: {
      title: 'Allumé',
      description: "Les lumières s'allument",
    },
  },
  alert: {
    title: 'Modifier aussi vos lumières existantes ?',
    description: 'Dans un grand réseau, cela peut prendre un moment.',
    later: 'Plus tard',
    now: 'Maintenant',
  },
  remember: {
    title: 'Dernier état',
    description: 'Les lumières retrouvent leur dernier état',
  },
  default: {
    title: 'État personnalisé',
    subtitle: "Les lumières s'allument comme vous les avez réglées",
    button: 'Appliquer à tous les appareils',
    update:
      "Touchez « Utiliser les réglages actuels » pour que la lumière s'allume comme elle est réglée maintenant",
    button_update: 'Utiliser les réglages actuels',
    description: {
      title: 'État personnalisé',
      description:
        "Vous pouvez aussi définir comment une lumière s'allume. Faites-le pour chaque lumière séparément : ouvrez la page de la lumière, puis ses réglages.",
    },
  },
  info: {
    title: 'Par défaut après une coupure de courant',
    description:
      "Ce réglage s'applique aux appareils que vous ajouterez désormais. Pour modifier vos appareils existants, touchez « Appliquer à tous les appareils ».",
  },
  process: {
    title: 'Mise à jour du comportement après une coupure de courant',
    done: 'Comportement après une coupure de courant mis à jour',
    info: "Le réglage s'applique maintenant à tous les appareils de votre réseau",
    info_without:
      "Le réglage s'applique maintenant à tous les appareils qui le prennent en charge. Sans changement : {{names}}",
    description: 'Configuration : {{deviceName}}',
  },
};
