/**
 * Supplies the French texts for a device's page: controls, settings, updates, removal and the
 * special options of sensors, remotes, wall buttons and motorised fittings. General texts sit at
 * the top level, while blocks named after a device kind hold what applies to that kind. Slots such
 * as {{type}}, {{version}} and {{seconds}} are filled in at run time. A default key carries the
 * text of an entry that also has children, as in check.battery, where "Vérifier la pile" sits
 * beside the status texts.
 */
export default {
  title: 'Appareil',
  brightness: 'Luminosité',
  temperature: 'Température de couleur',
  color: 'Couleur',
  forget: "Oublier l'appareil",
  firmware: 'Firmware',
  bootloader: 'Firmware de base',
  default_device_name: 'Nouvel appareil',
  edit_config: 'Reconfigurer',
  closet_activate: 'Démarrer le moteur',
  color_run: 'Cycle de couleurs',
  upgrade: {
    title: "Mettre à jour l'appareil",
    not_reachable: {
      title: 'Appareil injoignable',
      hint: "Vérifiez que l'appareil est alimenté et approchez-vous.",
    },
    indirect: {
      title: 'Pas de connexion directe',
      hint: "L'appareil ne répond que par l'intermédiaire d'autres appareils. Approchez-vous et réessayez. Si cela ne suffit pas, un autre téléphone y est peut-être connecté. Fermez-y l'appli.",
    },
    low_battery: {
      title: 'Pile trop faible',
      hint: 'Remplacez ou rechargez la pile, puis réessayez.',
    },
    not_possible: {
      title: 'Mise à jour impossible',
      hint: "L'appli ne peut pas mettre à jour cet appareil. Vous pouvez continuer à l'utiliser tel quel.",
    },
  },
  header_device: {
    name: "Nom de l'appareil",
  },
  controls: {
    on: 'Allumé',
    off: 'Éteint',
    unreachable: 'Injoignable',
    unreachable_hint:
      "Vérifiez que l'appareil est alimenté. S'il a été réinitialisé, ajoutez-le de nouveau. S'il a été modifié sur un autre téléphone, partagez à nouveau le réseau depuis celui-ci.",
  },
  check: {
    battery: {
      default: 'Vérifier la pile',
      status: {
        title: 'État de la pile',
        description: {
          full: 'La pile est en bon état',
          empty: 'La pile est faible. Remplacez-la bientôt.',
        },
      },
    },
  },
  delete: {
    popup: {
      title: 'Supprimer {{type}} ?',
      text: "L'appareil sera retiré de votre réseau et réinitialisé. Vous pourrez ensuite l'ajouter de nouveau.\n\nAppareil à piles ? Maintenez l'un de ses boutons enfoncé pour le réveiller.",
    },
    unreachable_popup: {
      Button: 'Supprimer quand même',
      title: 'Appareil injoignable',
      text: "Vérifiez que l'appareil est alimenté et approchez-vous. Appareil à piles ? Maintenez l'un de ses boutons enfoncé.\nSi vous préférez oublier l'appareil, réinitialisez-le à la main.",
    },
  },
  not_controllable:
    "L'appli ne peut pas commander cet appareil. Son nom et ses réglages se modifient dans le menu en haut.",
  curtain_position: 'Position',
  forget_popup: {
    title: 'Oublier {{type}} ?',
    text: "L'appareil sera retiré de l'appli, mais il garde sa configuration. Réinitialisez-le à la main avant de l'ajouter de nouveau : son mode d'emploi explique comment.",
    confirm: 'Oublier',
  },
  lift: {
    up: 'Monter la TV',
    down: 'Descendre la TV',
  },
  quendra: {
    title: 'Zentrio',
    ports: 'Ports',
    channel: 'Canal',
    save_config_button: 'Enregistrer la configuration',
    which_devices: 'Quels appareils sont branchés ?',
    firmware_to_low: 'Mettez le firmware à jour pour configurer cet appareil',
    update_device_version: "Mettre à jour l'appareil",
    sensor: {
      title: 'Capteur',
      button: 'Connecter le capteur',
      button_no_sensor: 'Aucun capteur',
      port: 'Port capteur',
      port_no_sensor: 'Port capteur non utilisé',
    },
    empty: {
      hint: "Aucun appareil n'est encore configuré ici.\nAjoutez-en maintenant !",
      slot: 'Libre',
      add_button: 'Ajouter des appareils',
      enocean_slot: 'Aucun interrupteur EnOcean',
      config: {
        title: 'Pas encore configuré',
        description: 'Ajoutez les appareils branchés sur les ports.',
      },
    },
    no_config: {
      title: 'Pas encore configuré',
      description: 'Configurer',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: 'Apprentissage à faire',
    },
  },
  device_no_config: {
    title: 'Pas encore configuré',
    description: "Configurez cet appareil avant de l'utiliser.",
  },
  alert_not_provisioned: {
    title: 'Cet appareil ne fait pas encore partie de votre réseau',
    button: "Ajouter l'appareil",
  },
  battery_powered: {
    error: 'La pile est vide. Veuillez la remplacer.',
    warning: 'Pile faible. Remplacez-la bientôt.',
    selection: {
      default: 'Que faut-il commander ?',
      none: 'Rien',
      none_description: "L'interrupteur ne commande aucun appareil",
      group: {
        title: 'Groupe',
        description: "L'interrupteur commande un groupe",
        on: 'Allumer',
        off: 'Éteindre',
        on_description: 'Allume le groupe',
        off_description: 'Éteint le groupe',
      },
    },
    select: {
      group: {
        default: 'Choisir un groupe',
        title: 'Groupe',
        description: "Les appareils que l'interrupteur commande",
      },
    },
  },
  lighting_pad_selection: {
    none: 'Rien',
    group: 'Groupe',
    self: 'Ce Lighting Pad',
    none_description: 'Le capteur ne commande aucune lumière',
    group_description: 'Le capteur commande un groupe',
    self_description: 'Le capteur commande ses propres lumières',
    disable_sensor: 'Désactiver les capteurs',
    enable_sensor: 'Activer les capteurs',
    control_replacement:
      "Vous voulez commander autre chose ?\nUtilisez l'icône d'échange dans la section « Commandes ».",
  },
  remote: {
    behaviour: {
      scene_title: 'Comportement de la télécommande',
      section_title: 'Bouton central',
      toggle: {
        title: 'Inverser',
        hint: "Les lumières allumées s'éteignent, les lumières éteintes s'allument",
      },
      alternate: {
        title: 'Commutation fixe',
        hint: "Le premier appui allume le groupe, le suivant l'éteint",
      },
      v2: {
        section_title: 'Bouton central',
        alternate_hint: "Un appui court allume le groupe, un appui long l'éteint",
      },
    },
  },
  furniture_sensor: {
    settings_section_label: 'Réglages',
    action: 'Action',
    after_run_time: "Après le délai d'extinction",
    motion_detected: 'En cas de mouvement',
    selection: {
      group_description: 'Le capteur commande un groupe',
    },
    brightness: {
      title: 'Seuil de luminosité',
      subtitle_active: "Allume seulement s'il fait assez sombre",
      subtitle_inactive: 'Allume quelle que soit la luminosité',
      range_night: 'Nuit, 1–20 %',
      range_dusk: 'Crépuscule, 20–75 %',
      range_roomlight: 'Lumière intérieure, 75–90 %',
      range_daylight: 'Lumière du jour, plus de 90 %',
    },
    runtime: {
      title: "Délai d'extinction",
      description: 'Durée pendant laquelle les appareils restent allumés après le dernier mouvement',
    },
    fadeOff: {
      title: 'Durée du fondu',
      description: "Temps que mettent les lumières à baisser avant de s'éteindre",
    },
    onDelay: {
      title: "Délai d'allumage",
      description: "Temps d'attente avant que le capteur allume les appareils",
    },
  },
  color_effects: {
    title: 'Effets de couleur',
    start_button: 'Lancer le cycle de couleurs',
    stop_button: 'Arrêter le cycle de couleurs',
    speed: {
      slow: 'Lent',
      fast: 'Rapide',
      time_label: '{{seconds}} secondes par cycle',
      default: 'Normal',
      description: 'Vitesse',
    },
  },
  gateway: {
    setup:
      'La passerelle fait partie de ce réseau.\n\nQuand vous remettez le réseau à son propriétaire, il passe en mode commande et y termine la configuration en associant un compte Amazon.',
    limitation: {
      title: 'Une passerelle par réseau',
      description: "Ce réseau a déjà une passerelle. Supprimez-la avant d'en ajouter une autre.",
    },
  },
  shutter: {
    up: 'Monter',
    down: 'Descendre',
  },
  socket: {
    power: 'Allumer ou éteindre',
  },
  information: {
    title: "Informations sur l'appareil",
    up_to_date: 'Votre appareil est à jour',
    update_available: 'Une mise à jour est disponible pour votre appareil',
    version_unknown: "La version du firmware n'est pas encore connue",
    firmware: 'Version du firmware : {{version}}',
    bootloader: 'Version du firmware de base : {{version}}',
  },
  settings: {
    title: 'Réglages',
    settings_section: 'Réglages',
    information_section: 'Informations',
    ble: {
      title: 'Connexion Bluetooth',
      connected: 'Connecté',
      not_connected: 'Non connecté',
      connect: 'Connecter',
      disconnect: 'Déconnecter',
    },
    limits: {
      title: 'Limites',
      help: "Chaque appareil a de la place pour un nombre fixe de groupes, de scènes et de programmes. Quand une limite est atteinte, retirez l'appareil de l'un d'eux avant de l'ajouter à un autre.",
    },
  },
  enocean: {
    add: 'Ajouter un interrupteur EnOcean',
  },
  move: {
    title: 'Déplacer vers une autre pièce',
  },
  flap_fitting: {
    unconfigured: "Cet abattant n'est pas encore configuré.\nC'est parti !",
    door_type: {
      title: 'Type de porte',
      wood: 'Bois',
      glass: 'Verre',
    },
    settings: {
      title: "Réglages de l'appareil",
      blocking_time: {
        title: 'Temps de blocage',
        description: 'Durée pendant laquelle la ferrure reste bloquée',
      },
      hold_open_time: {
        title: 'Temps de maintien',
        description: "Durée pendant laquelle la ferrure maintient l'abattant ouvert",
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'Changer de disposition',
      title: 'Disposition',
      configure: 'Configurer',
      reconnect: 'Avec une autre disposition, vous devrez reconnecter les boutons.',
      singleGangButtons: '2 boutons',
      singleGangRocker: 'Bascule',
      doubleGangButtonsButtons: '2 boutons + 2 boutons',
      doubleGangRockerButtons: 'Bascule + 2 boutons',
      doubleGangButtonsRocker: '2 boutons + bascule',
      doubleGangRockerRocker: 'Bascule + bascule',
    },
  },
  jung_sensor: {
    run_time_active: 'Éteint la lumière après le dernier mouvement',
    run_time_inactive: "Allume la lumière sans l'éteindre",
    advanced_section: 'Réglages avancés',
    sensitivity: {
      title: 'Sensibilité',
      description: 'La facilité avec laquelle le capteur réagit aux mouvements',
    },
    advanced: {
      testMode: {
        description:
          'Essayez où le capteur vous voit. Le mode test se termine tout seul au bout de 5 minutes.',
        activate: 'Lancer le mode test',
        stop: 'Arrêter le mode test',
      },
      alarmMode: {
        description: 'Allume les lumières encore et encore tant que le capteur détecte un mouvement.',
        activate: 'Lancer le mode alarme',
        stop: 'Arrêter le mode alarme',
      },
    },
  },
  debug_device: {
    title: "Déboguer l'appareil",
  },
  debug_node: {
    title: 'Déboguer le nœud',
  },
  debug_model: {
    title: 'Déboguer le modèle',
  },
  permanent_power: {
    state: 'Toujours allumé',
    label: 'Courant',
  },
};
