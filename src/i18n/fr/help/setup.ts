export default {
  device_placement: {
    title: "Bien placer l'appareil",
    description1: {
      text: `# Bien placer l'appareil
Vos appareils communiquent par radio. L'endroit où vous les placez compte donc beaucoup.

- Gardez chaque appareil près d'un appareil sur secteur : dans la même pièce ou dans la pièce voisine.
- Évitez le métal, les miroirs et le béton épais entre eux. N'installez pas d'appareil dans une armoire métallique fermée.
- Éloignez vos appareils des routeurs WiFi et des fours à micro-ondes.
- Une pièce est loin de toutes les autres ? Placez un appareil sur secteur à mi-chemin. Il transmet les messages.

_Astuce_ : avant de fixer un appareil définitivement, ajoutez-le à votre réseau et essayez-le à son emplacement.

# Si un appareil répond lentement
Déplacez-le un peu, ou ajoutez un appareil sur secteur entre lui et le suivant. La page **Portée** en dit plus.`,
    },
  },
  setup_order: {
    title: "Ordre d'installation",
    description1: {
      text: `# Ordre d'installation
L'ordre le plus rapide :

1: Créez un réseau et choisissez ses pièces.
2: Ajoutez tous les appareils sur secteur, comme les lumières et les boîtiers. Ils rendent votre réseau plus grand et plus fiable.
3: Ouvrez la page de chaque boîtier et choisissez les appareils qui y sont branchés.
4: Créez des groupes pour les lumières qui vont ensemble.
5: Ajoutez les interrupteurs, télécommandes et capteurs, et choisissez ce qu'ils commandent.
6: Créez des scènes pour vos ambiances préférées.
7: Ouvrez l'**Aperçu** et suivez la liste de contrôle.
8: Touchez **Terminer l'installation** pour partager le réseau ou l'utiliser vous-même.`,
    },
  },
  setup_mode: {
    title: 'Mode installation',
    description1: {
      text: `# Mode installation
L'appli a deux modes. Vous changez de mode en haut des réglages.

**Le mode installation** sert à construire un réseau : ajoutez des appareils, répartissez-les dans des pièces et des groupes, et choisissez ce que commandent vos interrupteurs. L'aperçu montre ce qu'il reste à faire.

**Le mode commande** est fait pour tous les jours : vos favoris et vos pièces sont sur la page d'accueil, et les programmes allument et éteignent vos lumières tout seuls.

Vous pouvez changer de mode à tout moment. Vos appareils et vos réglages restent tels quels.`,
    },
  },
  network_create: {
    title: 'Créer/importer un réseau Mesh',
    description1: {
      text: `# Créer un réseau
1: Ouvrez les réglages et touchez **Quitter**. Vous voyez maintenant tous vos réseaux.
2: Touchez **Ajouter un réseau** ou le signe plus, puis **Créer un réseau**.
3: Donnez un nom au réseau.
4: Choisissez les pièces dont vous avez besoin. Vous pourrez en ajouter d'autres plus tard.
5: Touchez **Créer le réseau** ou **Créer**.

# Importer un réseau
1: Ouvrez les réglages et touchez **Quitter**. Vous voyez maintenant tous vos réseaux.
2: Touchez **Ajouter un réseau** ou le signe plus.
3: Vous avez un fichier ? Touchez **Importer un réseau** et choisissez le fichier .linvo. Vous avez un QR code ? Touchez **Scanner un QR code**.

Vous pouvez aussi toucher un fichier .linvo dans vos messages et l'ouvrir avec cette appli.`,
    },
  },
  room: {
    title: 'Créer une pièce',
    description1: {
      text: `# Créer une pièce
Les pièces mettent de l'ordre dans vos appareils, et vous pouvez commander toutes les lumières d'une pièce à la fois.

1: Ouvrez les réglages et passez en mode installation.
2: Touchez **Réglages du réseau**, puis **Pièces**.
3: Touchez **Ajouter une pièce** ou le signe plus.
4: Saisissez un nom et choisissez une icône.
5: Touchez **Créer la pièce** ou **OK**.

Vous pouvez aussi créer une pièce pendant l'ajout d'un appareil.

# Modifier ou supprimer une pièce
Ouvrez la pièce. Le menu en haut permet de la renommer, de déplacer ses appareils ou de la supprimer. Chaque réseau garde au moins une pièce.`,
    },
  },
  led_status: {
    title: "LED d'état des appareils",
    description1: {
      text: `# LED d'état des appareils
Beaucoup d'appareils ont une petite LED qui montre ce qu'ils font.

- **La LED clignote régulièrement :** l'appareil attend d'être ajouté à un réseau.
- **La LED ne clignote pas :** l'appareil appartient peut-être déjà à un réseau, ou il n'a pas de courant.

La signification des autres signaux dépend de l'appareil. Vous la trouverez dans son mode d'emploi.

# Quel appareil est-ce ?
Vous voyez plusieurs appareils dans la liste au moment d'en ajouter un ? Touchez l'icône au début d'une ligne. L'appareil se signale alors, par exemple en clignotant. Touchez à nouveau l'icône pour l'arrêter.`,
    },
  },
  device_add: {
    title: 'Ajouter un appareil',
    description1: {
      text: `# Ajouter un appareil
1: Mettez l'appareil sous tension et restez à proximité.
2: Passez en mode installation, ouvrez l'onglet **Appareils** et touchez **Ajouter un appareil** ou le signe plus.
3: Attendez que votre appareil apparaisse dans la liste, puis touchez-le.
4: Donnez-lui un nom et choisissez sa pièce.
5: Touchez **Ajouter au réseau** ou **Ajouter**, et attendez que l'appli ait terminé. Gardez l'appli ouverte.

Pour les appareils à piles : maintenez un bouton enfoncé quand l'appli vous demande de réveiller l'appareil.

# Votre appareil n'est pas dans la liste ?
- Vérifiez qu'il est alimenté et que le Bluetooth est activé.
- Approchez-vous et touchez **Relancer la recherche**.
- L'appareil a déjà servi ? Il appartient peut-être encore à un autre réseau. Réinitialisez-le d'abord, comme l'explique la page **Réinitialiser un appareil**.

# L'ajout de l'appareil a échoué ?
Touchez **Réessayer**. Si cela ne suffit pas, réinitialisez l'appareil et recommencez.`,
    },
  },
  device_configure: {
    title: 'Configurer un appareil',
    description1: {
      text: `# Configurer un appareil
La plupart des lumières fonctionnent dès que vous les avez ajoutées. Certains appareils ont besoin d'en savoir plus. Passez en mode installation et ouvrez l'onglet **Appareils**.

- **Boîtiers :** ouvrez la page du boîtier et touchez **Ajouter des appareils**. Choisissez ce qui est branché sur chaque port.
- **Interrupteurs muraux :** ouvrez la page de l'interrupteur et touchez **Configuration rapide**. Choisissez ce qu'il commande.
- **Télécommandes et capteurs :** ouvrez l'appareil et touchez **Connecter**. Choisissez ce qu'il commande.
- **Passerelle :** suivez les étapes de la page **Passerelle et Amazon Alexa**.

La liste de contrôle de l'**Aperçu** montre les capteurs qui ne sont pas encore connectés.

# Modifier plus tard
Ouvrez l'appareil et le menu en haut. Vous pouvez y renommer l'appareil, le déplacer vers une autre pièce, ouvrir ses réglages ou, pour les boîtiers, toucher **Reconfigurer**.`,
    },
  },
  device_reset: {
    title: 'Réinitialiser un appareil',
    description1: {
      text: `# Réinitialiser un appareil
Un appareil ne peut appartenir qu'à un seul réseau. Réinitialisez-le avant de l'ajouter à un autre.

# L'appareil est dans votre réseau
1: Passez en mode installation et ouvrez l'onglet **Appareils**.
2: Ouvrez l'appareil et le menu en haut.
3: Touchez **Supprimer** et confirmez.

L'appli retire l'appareil et le réinitialise. Sans connexion à votre réseau, vous pouvez seulement oublier l'appareil. Vous devez alors le réinitialiser vous-même.

# L'appareil est dans un autre réseau
1: Ouvrez les réglages et passez en mode installation.
2: Touchez **Réglages experts**, puis **Réinitialiser par l'appli**.
3: Coupez puis rétablissez l'alimentation de l'appareil.
4: Attendez qu'il soit dans la liste depuis au moins trois secondes, puis touchez-le.

Pour les appareils à piles : maintenez un bouton enfoncé jusqu'à ce que l'appareil soit réinitialisé.

# Réinitialiser à la main
Beaucoup d'appareils ont un bouton de réinitialisation. Leur mode d'emploi indique où il se trouve et combien de temps il faut appuyer.`,
    },
  },
  device_ota: {
    title: 'Mettre à jour le firmware',
    description1: {
      text: `# Mettre à jour le firmware
Les mises à jour apportent de nouvelles fonctions et rendent vos appareils plus fiables. L'appli les contient déjà : vous n'avez rien à télécharger.

1: Passez en mode installation, ouvrez l'**Aperçu** et touchez **Mettre à jour le firmware**.
2: Choisissez une pièce, allez-y et touchez **J'y suis**.
3: Touchez un appareil pour le mettre à jour. Restez à proximité et gardez l'appli ouverte.

Pour mettre à jour un seul appareil, ouvrez-le, puis son menu. Touchez **Réglages**, **Version du firmware**, puis **Mettre à jour**.

Pour les appareils à piles : maintenez l'un des boutons enfoncé jusqu'à la fin de la mise à jour.

# La mise à jour a échoué ?
Réessayez d'abord. Si l'appareil ne répond plus, mettez-le en mode mise à jour :

1: Ouvrez les réglages en mode installation et touchez **Réglages experts**, puis **Mode mise à jour par l'appli**.
2: Coupez puis rétablissez l'alimentation de l'appareil.
3: Attendez qu'il soit dans la liste depuis au moins trois secondes, puis touchez-le.
4: La liste **Appareils en mode mise à jour** s'ouvre. Touchez-y l'appareil pour le mettre à jour.`,
    },
  },
  migration: {
    title: "Migration de l'appli 1.x vers 2.x",
    description1: {
      text: `# Migration de l'appli 1.x vers 2.x
Dans les réseaux de la première appli, tous les appareils ont besoin d'une mise à jour. L'appli la fait pièce par pièce.

1: Partagez le réseau depuis l'ancienne appli et importez-le dans celle-ci.
2: Passez en mode installation, ouvrez l'**Aperçu** et touchez **Mettre à jour le firmware**.
3: Choisissez une pièce, allez-y et touchez **J'y suis**.
4: Touchez **Tout mettre à jour**, ou les appareils l'un après l'autre. L'appli vous dit quand il faut réveiller un interrupteur.

Pour chaque appareil, l'appli lit ses réglages, le réinitialise, met son firmware à jour et restaure ses réglages autant que possible. Cela prend jusqu'à deux minutes par appareil.

**Important :** une fois que vous avez commencé, n'utilisez plus l'ancienne appli pour ce réseau. Fermez-la sur tous les téléphones.

# En cas de problème
- Restez près de l'appareil et réessayez.
- Si un appareil échoue à chaque fois, réinitialisez-le, ajoutez-le de nouveau et refaites ses réglages.

# Pas encore prêt ?
Vous pouvez quand même commander vos appareils avec cette appli. Pour modifier votre réseau, terminez d'abord la migration.`,
    },
  },
  compatibility: {
    title: 'Compatibilité',
    description1: {
      text: `# Compatibilité
L'appli fonctionne avec les appareils Orvanta pour Linvo Mesh et avec certains appareils d'autres fabricants :

- **Jung :** interrupteurs muraux, prises et détecteurs de mouvement JUNG HOME
- **Rozize :** Modul Q, Cubic, Q Four, ZEN, Lighting Pad Lounge, Leggera, luminaires LSC et R One
- **Steinel :** luminaires et capteurs avec Bluetooth Mesh
- **Ledvance :** prise Bluetooth Mesh
- **Kesseboehmer :** ferrure d'abattant Plindo
- **EnOcean :** interrupteurs Bluetooth à une ou deux bascules

La page **Systèmes pris en charge** indique les téléphones que vous pouvez utiliser.`,
    },
  },
};
