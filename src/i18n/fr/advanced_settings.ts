/**
 * Supplies the French texts for the advanced settings: mesh parameters, device resets, the
 * provisioner address, gateway WiFi and update mode. The nested keys form the path by which a text
 * is looked up, so renaming or moving one breaks lookups by the old path, while the French wording
 * can change freely. Names in double braces, such as {{names}} and {{deviceName}}, are slots
 * filled in at run time and have to keep their exact spelling. Strings containing an apostrophe
 * use double quotes, which avoids escaping.
 */
export default {
  update_devices_header: 'Mettre à jour les appareils',
  advanced_section_header: "Réglages avancés de l'appli",
  device_list_info: {
    header: 'Afficher les infos des appareils',
    description: 'Afficher le nom du Zentrio correspondant',
  },
  group_publish: {
    header: "Synchroniser les appareils d'un groupe",
    description: "Tous les appareils signalent leurs changements d'état",
  },
  enable: {
    header: 'Activer le réglage des paramètres',
    description: 'Ajuster les paramètres techniques',
    info: {
      header: 'Important',
      description:
        "N'utilisez ces réglages que si vous connaissez les paramètres du Mesh Bluetooth. Sinon, vous risquez des problèmes !",
    },
  },
  global: {
    parameter_header: 'Paramètres globaux',
    network_paramerters: {
      header: 'Transmission des nœuds',
      description: 'Modifier les paramètres du réseau',
    },
    process: {
      title: 'Mise à jour des paramètres du réseau',
      done: 'Paramètres du réseau mis à jour',
      info: "Les paramètres s'appliquent maintenant à tous les appareils du réseau",
      info_without:
        'Les appareils toujours éveillés ont les nouveaux paramètres. Sans changement : {{names}}',
      description: 'Configuration : {{deviceName}}',
    },
  },
  parameter: {
    time: { header: "Demander l'heure", description: "Les appareils se demandent l'heure entre eux" },
    time_reach: {
      header: "Portée des demandes d'heure (TTL)",
      description: "Nombre d'appareils qui relaient une demande",
    },
    presets_header: 'Préréglage des paramètres',
    set_all: 'Appliquer à tous les appareils',
    preset: {
      description: 'Taille du réseau',
      default: 'Standard',
      small: 'Petit',
    },
    network: {
      retransmissions_count: {
        header: 'Nombre de messages sortants',
        description: "Nombre d'envois de chaque message",
      },
      transmissions_interval: {
        header: 'Intervalle des messages sortants',
        description: 'Délai entre deux messages (en ms)',
      },
    },
    relay: {
      count: {
        header: 'Nombre de messages relayés',
        description: 'Nombre de transmissions de chaque message relayé',
      },
      interval: {
        header: 'Intervalle des messages relayés',
        description: 'Délai entre deux messages relayés (en ms)',
      },
    },
  },
  generic: {
    progress: 'Progression',
    configured: 'Appareils configurés',
    failed: 'Appareils en échec',
    retry: 'Réessayer',
    minutes_remaining: 'min restantes',
    seconds_remaining: 's restantes',
  },
  reset: {
    header: 'Réinitialiser des appareils',
    title: "Réinitialiser par l'appli",
    description: 'Rechercher les appareils à réinitialiser',
  },
  expert: {
    activate: 'Activer les réglages experts',
  },
  provisioner: {
    title: 'Provisionneur',
    address: 'Adresse actuelle du provisionneur',
    alert: {
      title: "Modifier l'adresse du provisionneur ?",
      description: "L'adresse unicast du provisionneur actuel (téléphone ou tablette) sera modifiée",
      change: 'Modifier',
    },
  },
  gateway: {
    title: 'Linvo Gateway',
    wifi: {
      title: "Activer l'option WiFi",
      subtitle: 'Prise en charge expérimentale du WiFi',
    },
  },
  ota: {
    title: 'Mode mise à jour',
    item: {
      title: "Mode mise à jour par l'appli",
      description: 'Mettre des appareils en mode mise à jour',
    },
    help: {
      title: 'Aide',
      description:
        "Coupez puis rétablissez l'alimentation de l'appareil à mettre en mode mise à jour. Attendez au moins trois secondes après son apparition dans la liste, puis touchez-le. Pour un appareil à piles, maintenez un bouton enfoncé afin qu'il reste éveillé.",
      button_title: 'En savoir plus',
    },
  },
};
