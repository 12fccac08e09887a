/**
 * Holds the Turkish texts for empty tabs. Groups, scenes and schedules each have two variants: the
 * plain key invites the user to create the first entry, while the _no_devices key asks for a
 * device first, since there would be nothing to control. The \n escapes are real line breaks
 * between the two sentences.
 */
export default {
  group_empty_placeholder_title: 'Birden fazla cihazı aynı anda kontrol edin.\nİlk grubunuzu oluşturun!',
  scenes_empty_placeholder_title: 'Tek dokunuşla doğru atmosfer.\nİlk sahnenizi oluşturun!',
  schedules_empty_placeholder_title:
    'Işıklarınız kendiliğinden açılıp kapansın.\nİlk programınızı oluşturun!',
  schedules_empty_placeholder_title_no_devices: 'Program için henüz cihaz yok.\nÖnce bir ışık ekleyin.',
  dashboard_empty_placeholder_title: 'Henüz cihaz yok.\nİlkini ekleyin!',
  group_empty_placeholder_title_no_devices:
    'Gruba eklenecek bir şey henüz yok.\nÖnce bir ışık veya başka bir cihaz ekleyin.',
  scenes_empty_placeholder_title_no_devices: 'Sahne için henüz cihaz yok.\nÖnce bir ışık ekleyin.',
  devices_empty_filtered_placeholder_title: 'Bu türde cihaz yok',
};
