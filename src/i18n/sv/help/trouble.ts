export default {
  title: 'Fungerar något inte?',
  subtitle: 'En lampa förblir släckt, en brytare gör ingenting',
  description1: {
    text: `# En lampa förblir släckt
1: **Har den ström?** Leta efter en vanlig strömbrytare eller ett uttag som är avstängt och kontrollera säkringen. Lampan behöver alltid ström.
2: **Tänd den i appen.** Om den lyser nu är inget trasigt: den var släckt eller nedtonad.
3: **Säger appen att den inte går att nå?** Gå nära lampan. Om det hjälper är den för långt från dina andra enheter, som det beskrivs på sidan **Räckvidd**.
4: **Säger appen att den är på?** Kontrollera då ljuskällan eller lampans kontakt i boxen.

Fortfarande mörkt? Bryt strömmen, slå på den igen och vänta några sekunder.

# En brytare eller fjärrkontroll gör ingenting
1: Byt till installationsläge och öppna fliken **Enheter**.
2: Öppna brytaren eller fjärrkontrollen. Om den inte är ansluten till något än väljer du vad den styr.
3: Öppna dess meny och tryck på **Kontrollera batteriet**.
4: Ta den närmare lamporna och försök igen.

# Inga enheter går att nå
- Sätt på Bluetooth på telefonen och låt appen använda det.
- Kontrollera att minst en nätdriven enhet i närheten har ström.
- Stäng appen och öppna den igen.

# En ny enhet finns inte i listan
Sidan **Lägga till enhet** säger vad du ska kontrollera. En enhet som har använts förut måste först återställas, som det beskrivs på sidan **Återställa enhet**.`,
  },
};
