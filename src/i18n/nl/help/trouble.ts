export default {
  title: 'Werkt er iets niet?',
  subtitle: 'Een lamp blijft donker, een schakelaar doet niets',
  description1: {
    text: `# Een lamp blijft donker
1: **Heeft hij stroom?** Zoek naar een gewone wandschakelaar of een stopcontact dat uit staat en controleer de zekering. Je lamp heeft altijd stroom nodig.
2: **Schakel hem in via de app.** Gaat hij nu aan? Dan is er niets kapot: hij was uitgeschakeld of gedimd.
3: **Noemt de app hem niet bereikbaar?** Ga dicht bij de lamp staan. Helpt dat? Dan is hij te ver van je andere apparaten, zoals op de pagina **Bereik** staat.
4: **Zegt de app dat hij aan is?** Controleer dan de lamp zelf, of de stekker ervan in de box.

Nog steeds donker? Haal de stroom eraf, zet hem er weer op en wacht een paar seconden.

# Een schakelaar of afstandsbediening doet niets
1: Ga naar de installatiemodus en open het tabblad **Apparaten**.
2: Open de schakelaar of afstandsbediening. Is hij nog nergens mee verbonden? Kies dan wat hij bedient.
3: Open zijn menu en tik op **Batterij controleren**.
4: Ga er dichter mee bij je lampen staan en probeer het opnieuw.

# Geen enkel apparaat is bereikbaar
- Schakel Bluetooth op je telefoon in en sta de app toe om het te gebruiken.
- Controleer of minstens één apparaat op netstroom in de buurt stroom heeft.
- Sluit de app en open hem opnieuw.

# Een nieuw apparaat staat niet in de lijst
Op de pagina **Apparaat toevoegen** staat wat je kunt controleren. Een apparaat dat al eerder is gebruikt, moet je eerst resetten, zoals op de pagina **Apparaat resetten** staat.`,
  },
};
