/**
 * Maps each 1.x release to its Portuguese notes, written as Markdown in template literals. Entries
 * run from newest to oldest by number, so v1_19_10 stands before v1_19_9; a plain text sort would
 * place it right after v1_19_1. Don't derive the displayed version from the key: v1_14 is headed
 * 1.14.0 and v1_11 is headed 1.11.1, so the heading is what the reader sees. A second heading
 * separates firmware changes from app changes. Lines indented by two spaces, as in v1_18_0,
 * continue the bullet above them, so that indentation matters.
 */
export default {
  v1_19_10: `## Atualização do app (versão 1.19.10)
- Prepara suas redes para a versão 2 do aplicativo`,
  v1_19_9: `## Atualização do app (versão 1.19.9)
- O aplicativo encontra dispositivos mais rápido`,
  v1_19_8: `## Atualização do app (versão 1.19.8)
- Suporte ao Android 12`,
  v1_19_7: `## Atualização do app (versão 1.19.7)
- Suporte a sensores de móvel

## Atualização do firmware
- Os interruptores de parede gastam menos energia`,
  v1_19_4: `## Atualização do app (versão 1.19.4)
- O aprendizado de interruptores EnOcean está mais confiável`,
  v1_19_3: `## Atualização do app (versão 1.19.3)
- Suporte a interruptores EnOcean`,
  v1_19_2: `## Atualização do app (versão 1.19.2)
- Comportamento das luzes após falta de energia

## Atualização do firmware
- As luzes lembram o último estado`,
  v1_19_1: `## Atualização do app (versão 1.19.1)
- O aplicativo abre mais rápido`,
  v1_19_0: `## Atualização do app (versão 1.19.0)
Esta atualização deixa o aplicativo mais fácil e seguro:
- Páginas de ajuda no aplicativo
- Bloqueio do aplicativo com um PIN`,
  v1_18_2: `## Atualização do app (versão 1.18.2)
- Atualizar dispositivos cômodo por cômodo

## Atualização do firmware
- A regulagem da luz está mais suave`,
  v1_18_1: `## Atualização do app (versão 1.18.1)
- Adicionar novos dispositivos está mais confiável`,
  v1_18_0: `## Atualização do app (versão 1.18.0)
- Suporte a novos dispositivos:
  Lighting Pad Lounge
  Q Four
  CUBIC
  ZEN
  Tomada Ledvance`,
  v1_17_0: `## Atualização do app (versão 1.17.0)
- Escanear o código QR de uma rede`,
  v1_16_1: `## Atualização do app (versão 1.16.1)
- A leitura da configuração de uma caixa está mais confiável`,
  v1_16_0: `## Atualização do app (versão 1.16.0)
- Configurar as portas de uma caixa no aplicativo
  Escolher as luzes conectadas
  Salvar a configuração na caixa

## Atualização do firmware
- As caixas podem ser configuradas`,
  v1_15_3: `## Atualização do app (versão 1.15.3)
- As cenas são salvas mais rápido`,
  v1_15_0: `## Atualização do app (versão 1.15.0)
- Cenas para grupos
- Suporte a luminárias Rozize`,
  v1_14_1: `## Atualização do app (versão 1.14.1)
- Importar uma rede está mais confiável`,
  v1_14: `## Atualização do app (versão 1.14.0)
- Compartilhar uma rede como arquivo`,
  v1_13: `## Atualização do app (versão 1.13.0)
- Suporte ao controle remoto

## Atualização do firmware (versão 1.0.10)
- Conexão mais rápida com a rede`,
  v1_12: `## Atualização do app (versão 1.12.0)
- Os grupos podem ter uma imagem`,
  v1_11: `## Atualização do app (versão 1.11.1)
- Suporte a interruptores de parede`,
};
