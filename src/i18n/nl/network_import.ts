export default {
  qr: {
    loading_title: 'Netwerk downloaden',
    success_description: 'Je netwerk is gedownload en klaar voor gebruik',
    permissions: {
      title: 'Toegang tot de camera',
      description: 'De app heeft je camera nodig om de QR-code van een netwerk te scannen.',
      description_extension: 'Je kunt dit altijd wijzigen in de instellingen van je telefoon.',
    },
    scanner: {
      title: 'QR-code scannen',
      invalid_url: 'Deze QR-code bevat geen netwerk. Probeer een andere.',
    },
    error: {
      download: {
        title: 'Downloaden mislukt',
        subtitle:
          'Het netwerk kon niet worden gedownload. Controleer je internetverbinding en probeer het opnieuw.',
      },
      import: {
        title: 'Importeren mislukt',
        subtitle:
          'Het netwerk is niet geïmporteerd. Controleer het bestand of de QR-code en probeer het opnieuw.',
      },
    },
    abort_alert: {
      title: 'Even geduld',
      description:
        'Als je nu stopt, kan het netwerk onbruikbaar worden. Wacht tot het importeren klaar is en houd de app open.',
    },
  },
  incompatible_alert: {
    title: 'Netwerk niet ondersteund',
    description:
      'Dit netwerk is gemaakt met een nieuwere versie van de app. Werk de app bij om het te gebruiken.',
    button: {
      update: 'App bijwerken',
      cancel: 'Annuleren',
    },
  },
  import: {
    loading_title: 'Netwerk importeren',
    unlock_description: 'De app is vergrendeld. Voer je pincode in om het netwerk te importeren.',
    success_description: 'Je netwerk is geïmporteerd en klaar voor gebruik',
    left_out:
      'Een deel kon niet worden gelezen en ontbreekt. Apparaten uit deze lijst moet je resetten voordat je ze opnieuw kunt toevoegen:',
  },
  replace_alert: {
    title: 'Netwerk vervangen?',
    description:
      'Dit netwerk staat al op je telefoon. Als je het vervangt, gaan alle wijzigingen op deze telefoon verloren.',
    missing:
      'Dit netwerk staat al op je telefoon, en alleen jouw telefoon kent: {{names}}.\nAls je beide combineert, blijft dit behouden en wordt al het andere zoals in het nieuwe netwerk. Als je het netwerk vervangt, gaat dit verloren en moet je apparaten uit deze lijst resetten voordat je ze opnieuw kunt toevoegen.',
    returning:
      'Verwijderd op je telefoon, maar nog in het nieuwe netwerk: {{names}}.\nAls je het netwerk vervangt, komt het terug. Als je beide combineert, blijft het verwijderd.',
    ending:
      'Gaat hoe dan ook verloren, omdat het een scène nodig heeft die in het nieuwe netwerk is verwijderd: {{names}}.',
    clash:
      '{{here}} en {{there}} hebben hetzelfde adres en zouden altijd samen reageren. Kies Annuleren, verwijder {{here}} op deze telefoon en open het bestand opnieuw.',
    left: 'Volgens het nieuwe netwerk zijn deze apparaten verwijderd of opnieuw toegevoegd: {{names}}.\nAls dat niet klopt, kies dan Annuleren. Anders kan je telefoon ze niet meer bedienen.',
    replace: 'Vervangen',
    combine: 'Combineren',
  },
  error: {
    stranger: {
      title: 'Dit is een ander netwerk',
      subtitle:
        'Het doet zich voor als {{name}}, maar de sleutels passen niet bij je apparaten. {{name}} blijft zoals het is.',
    },
    version: {
      title: 'Versie niet ondersteund',
      subtitle: `Dit netwerk is gemaakt met een nieuwere versie van de app. Werk de app bij en importeer het netwerk daarna opnieuw.

Versie van het netwerk: {{version}}
Hoogste ondersteunde versie: {{maxSupportedVersion}}`,
    },
  },
};
