/**
 * Swedish texts for bringing a network onto the phone from a QR download or a file. The nesting is
 * the lookup path, so names have to match the English tree from which tk.ts derives its keys. The
 * texts for an already present network mirror each other: what only the phone knows survives
 * combining and is lost on replacing, while things deleted here return on replacing and stay
 * deleted on combining. Placeholders such as {{names}}, {{here}} and {{there}} are part of the
 * contract with the caller and must keep their spelling. The version message is a template
 * literal, so its blank line and unindented continuation lines reach the user exactly as typed.
 */
export default {
  qr: {
    loading_title: 'Laddar ner nätverket',
    success_description: 'Ditt nätverk har laddats ner och är redo att användas',
    permissions: {
      title: 'Åtkomst till kameran',
      description: 'Appen behöver kameran för att skanna ett nätverks QR-kod.',
      description_extension: 'Du kan ändra det här när som helst i telefonens inställningar.',
    },
    scanner: {
      title: 'Skanna nätverkets QR-kod',
      invalid_url: 'QR-koden innehåller inget nätverk. Prova en annan.',
    },
    error: {
      download: {
        title: 'Nedladdningen misslyckades',
        subtitle: 'Nätverket kunde inte laddas ner. Kontrollera din internetanslutning och försök igen.',
      },
      import: {
        title: 'Importen misslyckades',
        subtitle: 'Nätverket importerades inte. Kontrollera filen eller QR-koden och försök igen.',
      },
    },
    abort_alert: {
      title: 'Vänta',
      description:
        'Om du avbryter nu kan nätverket bli obrukbart. Vänta tills importen är klar och håll appen öppen.',
    },
  },
  incompatible_alert: {
    title: 'Nätverket stöds inte',
    description: 'Nätverket har skapats med en nyare version av appen. Uppdatera appen för att använda det.',
    button: {
      update: 'Uppdatera appen',
      cancel: 'Avbryt',
    },
  },
  import: {
    loading_title: 'Importerar nätverket',
    unlock_description: 'Appen är låst. Ange din PIN-kod för att importera nätverket.',
    success_description: 'Ditt nätverk har importerats och är redo att användas',
    left_out:
      'En del kunde inte läsas och saknas. Enheter i den här listan måste återställas innan du kan lägga till dem igen:',
  },
  replace_alert: {
    title: 'Ersätta nätverket?',
    description:
      'Nätverket finns redan på din telefon. Om du ersätter det går alla ändringar som du har gjort på den här telefonen förlorade.',
    missing:
      'Nätverket finns redan på din telefon, och bara din telefon känner till: {{names}}.\nOm du kombinerar båda behålls detta, och allt annat blir som i det nya nätverket. Om du ersätter nätverket går detta förlorat, och enheter i den här listan måste återställas innan du kan lägga till dem igen.',
    returning:
      'Borttaget på din telefon, men kvar i det nya nätverket: {{names}}.\nOm du ersätter nätverket kommer det tillbaka. Om du kombinerar båda förblir det borttaget.',
    ending:
      'Går förlorat i vilket fall som helst, eftersom det behöver en scen som har tagits bort i det nya nätverket: {{names}}.',
    clash:
      '{{here}} och {{there}} har samma adress och skulle alltid reagera tillsammans. Välj Avbryt, ta bort {{here}} på den här telefonen och öppna filen igen.',
    left: 'Enligt det nya nätverket har de här enheterna tagits bort eller lagts till igen: {{names}}.\nOm det inte stämmer väljer du Avbryt. Annars kan din telefon inte längre styra dem.',
    replace: 'Ersätt',
    combine: 'Kombinera',
  },
  error: {
    stranger: {
      title: 'Det här är ett annat nätverk',
      subtitle:
        'Det utger sig för att vara {{name}}, men nycklarna passar inte dina enheter. {{name}} förblir som det är.',
    },
    version: {
      title: 'Versionen stöds inte',
      subtitle: `Nätverket har skapats med en nyare version av appen. Uppdatera appen och importera nätverket igen.

Nätverkets version: {{version}}
Högsta version som stöds: {{maxSupportedVersion}}`,
    },
  },
};
