export default {
  title: 'Algo não funciona?',
  subtitle: 'Uma luz não acende, um interruptor não faz nada',
  description1: {
    text: `# Uma luz não acende
1: **Ela tem energia?** Procure um interruptor de parede comum ou uma tomada desligada e verifique o disjuntor. A luz precisa de energia o tempo todo.
2: **Ligue-a no aplicativo.** Se ela acender agora, nada está quebrado: ela estava desligada ou muito escura.
3: **O aplicativo diz que ela está inacessível?** Chegue perto da luz. Se isso ajudar, ela está longe demais dos outros dispositivos, como descrito na página **Alcance**.
4: **O aplicativo diz que ela está ligada?** Então verifique a lâmpada ou o plugue da luz na caixa.

Continua apagada? Corte a energia dela, ligue de novo e espere alguns segundos.

# Um interruptor ou controle remoto não faz nada
1: Mude para o modo de instalação e abra a aba **Dispositivos**.
2: Abra o interruptor ou o controle remoto. Se ele ainda não estiver conectado a nada, escolha o que ele controla.
3: Abra o menu dele e toque em **Verificar pilha**.
4: Leve-o para mais perto das luzes e tente novamente.

# Todos os dispositivos estão inacessíveis
- Ligue o Bluetooth do telefone e permita que o aplicativo o use.
- Verifique se pelo menos um dispositivo ligado à energia perto de você tem energia.
- Feche o aplicativo e abra-o de novo.

# Um dispositivo novo não está na lista
A página **Adicionar dispositivo** diz o que verificar. Um dispositivo que já foi usado precisa ser resetado antes, como descrito na página **Resetar dispositivo**.`,
  },
};
