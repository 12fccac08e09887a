export default {
  group_empty_placeholder_title: 'Controle vários dispositivos de uma vez.\nCrie seu primeiro grupo!',
  scenes_empty_placeholder_title: 'O clima certo com um toque.\nCrie sua primeira cena!',
  schedules_empty_placeholder_title:
    'Deixe suas luzes ligarem e desligarem sozinhas.\nCrie seu primeiro agendamento!',
  schedules_empty_placeholder_title_no_devices:
    'Ainda não há dispositivos para um agendamento.\nAdicione primeiro uma luz.',
  dashboard_empty_placeholder_title: 'Ainda não há dispositivos.\nAdicione o primeiro!',
  group_empty_placeholder_title_no_devices:
    'Ainda não há nada para colocar em um grupo.\nAdicione primeiro uma luz ou outro dispositivo.',
  scenes_empty_placeholder_title_no_devices:
    'Ainda não há dispositivos para uma cena.\nAdicione primeiro uma luz.',
  devices_empty_filtered_placeholder_title: 'Nenhum dispositivo deste tipo',
};
