/**
 * Prompts for resetting a device, from picking it in the list and confirming to the sending and
 * not-sent messages. The confirmation must keep saying that the device leaves its network and
 * forgets its settings, since that is what the user agrees to. The placeholder deviceName is used
 * in both the question and the sending text, so both need the same value name.
 */
export default {
  title: 'Cihazı sıfırla',
  help: {
    title: 'Yardım',
    description:
      'Cihazın elektriğini kapatıp açın. Cihaz en az üç saniye listede kaldıktan sonra ona dokunun. Cihaz pilli mi? Uyanık kalması için herhangi bir düğmesini basılı tutun.',
    button_title: 'Daha fazla bilgi',
  },
  question: {
    title: '{{deviceName}} sıfırlansın mı?',
    text: 'Cihaz ağından çıkar ve tüm ayarlarını unutur.',
  },
  sending: 'Komut gönderiliyor: {{deviceName}}...',
  not_sent: "Komut gönderilmedi. Bluetooth'u açıp cihaza tekrar dokunun.",
};
