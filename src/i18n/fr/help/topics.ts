import { cloudUrl } from '../../cloudUrl';

export default {
  rooms: {
    title: 'Pièces',
    description1: {
      text: `# Pièces
Chaque appareil appartient à une pièce. En mode commande, la page d'accueil montre vos pièces : touchez l'icône d'une pièce pour allumer ou éteindre toutes ses lumières, ou ouvrez la pièce pour les tamiser.

# Mettre un appareil dans une autre pièce
1: Passez en mode installation et ouvrez l'onglet **Appareils**.
2: Ouvrez l'appareil et le menu en haut.
3: Touchez **Déplacer vers une autre pièce** et choisissez la pièce.

Pour déplacer plusieurs appareils à la fois, ouvrez les réglages en mode installation. Touchez **Réglages du réseau**, puis **Pièces**. Ouvrez la pièce et choisissez **Déplacer des appareils** dans son menu.

La page **Créer une pièce** explique comment ajouter une pièce.

# Favoris
Vos groupes, scènes et appareils favoris sont sur la page d'accueil. Pour en ajouter un, passez en mode commande, ouvrez-le et touchez l'étoile en haut. Touchez à nouveau l'étoile pour le retirer.`,
    },
  },
  groups: {
    title: 'Groupes',
    description1: {
      text: `# Groupes
Avec un groupe, vous commandez plusieurs appareils à la fois, même dans des pièces différentes. Un appareil peut appartenir à plusieurs groupes.

1: Ouvrez l'onglet **Groupes** et touchez **Créer un groupe** ou le signe plus.
2: Choisissez les appareils.
3: Donnez un nom et une icône au groupe.
4: Touchez **Créer un groupe** ou **Ajouter**, et attendez que le groupe soit enregistré sur ses appareils.

# Modifier un groupe
Ouvrez le groupe et son menu. **Renommer** change le nom et l'icône, **Modifier** les appareils.

# Un appareil ne peut pas être choisi ?
Chaque appareil a de la place pour un nombre fixe de groupes. Retirez-le d'abord d'un autre groupe.`,
    },
  },
  scenes: {
    title: 'Scènes',
    description1: {
      text: `# Scènes
Une scène se souvient de la façon dont vous avez réglé vos lumières. Un geste, et tout est réglé.

1: Ouvrez l'onglet **Scènes** et touchez **Créer une scène** ou le signe plus.
2: Choisissez les appareils.
3: Réglez chaque appareil comme vous le souhaitez.
4: Donnez un nom et une icône à la scène, et touchez **Créer une scène** ou **Suivant**.

Vous pouvez aussi activer les scènes avec les boutons de vos interrupteurs et télécommandes, avec un programme ou à la voix.

# Ambiances
Chaque réseau a quatre ambiances pour toutes ses lumières : **Vive**, **Tamisée**, **Nuit** et **Cosy**. Pour les modifier, ouvrez les réglages et touchez **Réglages du réseau**, puis **Ambiances**.`,
    },
  },
  scheduling: {
    title: 'Commande horaire',
    description1: {
      text: `# Commande horaire
Avec un programme, vos appareils s'allument et s'éteignent tout seuls.

1: Passez en mode commande et ouvrez l'onglet **Programmes**.
2: Touchez **Créer un programme** ou le signe plus, et saisissez un nom.
3: Choisissez une pièce, un groupe, une scène ou tous les appareils.
4: Choisissez ce qui doit se passer et quand. Vous pouvez aussi fixer la fin.
5: Choisissez les jours où le programme se répète, puis touchez **Créer** ou **Enregistrer**.

Le programme est enregistré dans vos appareils. Il fonctionne même si votre téléphone est éteint ou absent.

# Bon à savoir
- Sans jour de répétition, un programme ne s'exécute qu'une fois.
- Les appareils Jung ont besoin d'au moins un jour de répétition.
- Après une coupure de courant, ouvrez l'appli et connectez-vous à votre réseau, pour que vos appareils retrouvent l'heure exacte.
- Ouvrez l'appli chez vous au moins tous les six mois. Vos appareils ne connaissent que le prochain changement d'heure.`,
    },
  },
  poweroff_behaviour: {
    title: 'Après une coupure de courant',
    description1: {
      text: `# Après une coupure de courant
Vous choisissez ce que font vos lumières quand le courant revient :

- **Éteint :** les lumières restent éteintes.
- **Dernier état :** les lumières sont comme avant.
- **État personnalisé :** chaque lumière s'allume avec la luminosité et la couleur que vous lui avez données.

# Pour toutes les lumières
Ouvrez les réglages et touchez **Réglages du réseau**, puis **Après une coupure de courant**. Votre choix s'applique aux lumières que vous ajouterez désormais. Pour modifier aussi vos lumières existantes, touchez **Appliquer à tous les appareils**.

# Pour une seule lumière
1: Réglez la luminosité et la couleur avec lesquelles la lumière doit s'allumer.
2: Ouvrez son menu, touchez **Réglages**, puis **Après une coupure de courant**.
3: Choisissez **État personnalisé** et touchez **Utiliser les réglages actuels**.`,
    },
  },
  lock_mode: {
    title: "Verrouiller l'appli",
    description1: {
      text: `# Verrouiller l'appli
Verrouillez l'appli pour protéger votre réseau contre les modifications involontaires, par exemple par des enfants ou des invités. Tout le monde peut encore commander vos appareils, mais personne ne peut rien ajouter, modifier ni supprimer.

1: Passez en mode commande et ouvrez les réglages.
2: Touchez **Verrouiller**, puis **Activer**.
3: Saisissez un PIN à quatre chiffres, puis une seconde fois pour le confirmer.

# Déverrouiller l'appli
Ouvrez les réglages, touchez **Déverrouiller** et saisissez votre PIN. Cela supprime aussi le PIN : la prochaine fois, vous en choisirez un nouveau.

**Important :** retenez bien votre PIN. L'appli ne peut pas vous l'afficher.

**PIN oublié ?** Supprimez l'appli et réinstallez-la. Vos réseaux sont alors supprimés de ce téléphone : vérifiez d'abord qu'ils se trouvent sur un autre téléphone ou dans le cloud.`,
    },
  },
  network_management: {
    title: 'Gérer les réseaux',
    description1: {
      text: `# Gérer les réseaux
Vous pouvez avoir plusieurs réseaux, par exemple pour votre maison et votre bureau. L'appli en commande un à la fois.

Pour voir tous vos réseaux, ouvrez les réglages et touchez **Quitter**. Touchez ensuite un réseau :

- **Connecter** l'ouvre. Choisissez d'abord le mode installation ou le mode commande.
- **Partager** l'envoie à quelqu'un d'autre.
- **Archiver** le range dans les réseaux archivés. Touchez **Désarchiver** pour l'utiliser de nouveau.
- **Oublier** le retire de ce téléphone. Les appareils continuent à fonctionner, mais ce téléphone ne peut plus les commander.

**Important :** sans son fichier, un réseau oublié est perdu pour de bon, et vous devez réinitialiser puis ajouter de nouveau tous les appareils. Partagez-le d'abord et gardez le fichier en lieu sûr.

# Réseaux dans le cloud
Un réseau avec une passerelle est aussi enregistré dans votre compte Linvo Cloud. Pour le charger sur un autre téléphone, ouvrez-y les réglages et touchez l'icône de compte en haut. Connectez-vous, touchez **Réseaux synchronisés**, puis l'icône de téléchargement à côté du réseau.

Si ce téléphone n'a pas encore de réseau, créez-en d'abord un nouveau. Vous pourrez le retirer plus tard avec **Oublier**.`,
    },
  },
  webapi: {
    title: 'WebAPI',
    description1: {
      text: `# WebAPI
Les développeurs peuvent accéder aux réseaux de leur compte Linvo Cloud par une API web. Son adresse est ${cloudUrl}/api/core.`,
    },
  },
  veriviruvav: {
    title: 'VeriViruvav',
    description1: {
      text: `# VeriViruvav
Le contenu arrive bientôt.`,
    },
  },
  app20: {
    title: "Nouveautés de l'appli 2.0",
    description1: {
      text: `# Nouveautés de l'appli 2.0
La version 2 est une appli entièrement nouvelle :

- **Mode installation et mode commande :** l'un pour construire votre réseau, l'autre pour tous les jours.
- **Page d'accueil :** vos favoris et vos pièces en un coup d'œil.
- Les **scènes** peuvent contenir des appareils de toutes vos pièces.
- Les **programmes** allument et éteignent vos appareils tout seuls.
- **Linvo Cloud :** commandez vos appareils à la voix avec Amazon Alexa.
- **Clair ou sombre :** choisissez le thème que vous aimez, ou laissez-le suivre votre téléphone.

Vous avez un réseau de la première appli ? La page **Migration de l'appli 1.x vers 2.x** explique comment le reprendre.`,
    },
  },
  mesh_network: {
    title: "Qu'est-ce qu'un « réseau Mesh » ?",
    description1: {
      text: `# Qu'est-ce qu'un réseau Mesh ?
Dans un réseau Mesh, chaque appareil peut transmettre les messages aux autres. Votre téléphone n'a besoin d'atteindre qu'un seul appareil, et le message trouve son chemin dans la maison.

- **Pas besoin d'Internet :** vos appareils communiquent en Bluetooth.
- **Grande portée :** chaque appareil sur secteur agrandit le réseau.
- **Fiable :** si un appareil tombe en panne, les messages prennent un autre chemin.
- **Sûr :** tous les messages sont chiffrés. Seuls les téléphones qui ont votre réseau peuvent commander vos appareils.`,
    },
  },
  network_range: {
    title: 'Portée',
    description1: {
      text: `# Portée
La portée d'un appareil dépend de votre maison. Les murs, les plafonds et le métal affaiblissent le signal, l'espace libre non.

Les appareils sur secteur transmettent les messages. Chaque appareil supplémentaire agrandit votre réseau.

# Si un appareil est injoignable
- Vérifiez que tous les appareils sur secteur ont du courant. Ne coupez pas le courant de vos lumières pour les éteindre. Utilisez l'appli ou un interrupteur de votre réseau.
- Ajoutez un appareil sur secteur entre lui et le suivant.
- Rapprochez-vous de vos appareils avec votre téléphone.

La page **Bien placer l'appareil** donne d'autres conseils.`,
    },
  },
  supported_langauges: {
    title: 'Langues disponibles',
    description1: {
      text: `# Langues disponibles
L'appli parle :

- Čeština
- Dansk
- Deutsch
- English
- Español
- Français
- Italiano
- Nederlands
- Norsk
- Polski
- Português
- Română
- Slovenčina
- Suomi
- Svenska
- Türkçe
- Русский
- 日本語
- 한국어
- 简体中文
- 繁體中文

Elle suit la langue de votre téléphone. Si elle ne la parle pas encore, elle prend la suivante dans la liste des langues de votre téléphone, et sinon l'anglais.

Pour changer de langue, changez-la dans les réglages de votre téléphone et redémarrez l'appli.`,
    },
  },
  supported_os: {
    title: 'Systèmes pris en charge',
    description1: {
      text: `# Systèmes pris en charge
- **Android :** version 7 ou plus récente
- **iPhone et iPad :** iOS ou iPadOS 16.4 ou plus récent

Votre téléphone ou votre tablette doit avoir le Bluetooth. Gardez son système à jour pour une connexion optimale.

# Pourquoi Android demande-t-il ma position ?
Jusqu'à Android 11, les applis ont besoin d'accéder à la position pour trouver les appareils Bluetooth. Cette appli n'utilise votre position pour rien d'autre.`,
    },
  },
  mainspowered_devices: {
    title: 'Appareils sur secteur',
    description1: {
      text: `# Appareils sur secteur
Les lumières, les boîtiers, les prises et la passerelle sont toujours alimentés. Ils ont deux tâches : la leur, et transmettre les messages à d'autres appareils. Plus vous en avez, mieux votre réseau fonctionne.

Ne coupez pas leur courant pour éteindre les lumières. Utilisez plutôt l'appli, un interrupteur ou un capteur. Un appareil sans courant ne peut pas

- être commandé,
- transmettre de messages,
- lancer un programme.

**Attention :** faites installer les appareils raccordés au secteur par un électricien qualifié.`,
    },
  },
  batteypowered_devices: {
    title: 'Appareils à piles',
    description1: {
      text: `# Appareils à piles
Les interrupteurs muraux, les télécommandes et certains capteurs fonctionnent sur pile. Pour économiser l'énergie, ils dorment la plupart du temps et ne se réveillent que si vous les utilisez. Ils ne transmettent pas de messages.

# Réveiller un appareil
Quand vous modifiez les réglages d'un appareil, l'appli vous demande de le réveiller :

- **Interrupteurs et télécommandes :** maintenez un bouton enfoncé jusqu'à ce que l'appareil soit connecté.
- **Capteurs :** passez la main devant le capteur.

# Vérifier la pile
Passez en mode installation et ouvrez l'onglet **Appareils**. Ouvrez l'appareil et son menu, et touchez **Vérifier la pile**. L'appli vous avertit aussi sur la page d'accueil quand une pile est presque vide.`,
    },
  },
  group_management: {
    title: 'Gérer les groupes',
    description1: {
      text: `Ouvrez l'onglet **Groupes** pour créer un groupe et modifier ses appareils.`,
    },
  },
  reset_update: {
    title: 'Réinitialiser et mettre à jour',
    subtitle: 'Réinitialiser ou mettre à jour vos appareils',
    description1: {
      title: 'Réinitialiser ou mettre à jour un appareil',
      text: `Supprimez un appareil dans l'appli pour le réinitialiser. Pour mettre vos appareils à jour, ouvrez l'**Aperçu** et touchez **Mettre à jour le firmware**.`,
    },
  },
  time_based_functionality: {
    title: 'Programmes',
    subtitle: "Vos appareils s'allument et s'éteignent tout seuls",
    description1: {
      title: 'Créer un programme',
      text: `Ouvrez l'onglet **Programmes** en mode commande pour allumer et éteindre des appareils à certaines heures.`,
    },
  },
  supported: {
    langauges: {
      title: 'Langues',
      subtitle: "Les langues de l'appli",
      description1: {
        title: 'Changer de langue',
        text: `L'appli parle la langue de votre téléphone, ou l'anglais si elle ne connaît pas cette langue.`,
      },
    },
    devices: {
      title: 'Appareils',
      subtitle: "Les appareils qui fonctionnent avec l'appli",
      description1: {
        title: 'Appareils compatibles',
        text: `L'appli fonctionne avec les appareils Orvanta pour Linvo Mesh et avec certains appareils d'autres fabricants.`,
      },
    },
  },
  mesh: {
    network: {
      title: 'Réseau Mesh',
      subtitle: 'Comment vos appareils communiquent',
      description1: {
        title: "Qu'est-ce qu'un réseau Mesh ?",
        text: `Dans un réseau Mesh, les appareils se transmettent les messages. Votre téléphone n'a besoin d'atteindre qu'un seul d'entre eux.`,
      },
    },
    provisioning: {
      title: 'Ajouter des appareils',
      subtitle: 'Comment un appareil rejoint votre réseau',
      description1: {
        title: 'Que se passe-t-il quand vous ajoutez un appareil ?',
        text: `Quand vous ajoutez un appareil, il reçoit les clés de votre réseau. À partir de là, il n'écoute plus que votre réseau.`,
      },
    },
  },
};
