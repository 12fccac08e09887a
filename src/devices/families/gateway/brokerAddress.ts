const LOGIN = /^(mqtts?:\/\/)([^\s/?#:]*):([^\s/?#]*)@(?=[^\s/?#@])/;

interface BrokerLogin {
  url: string;
  username?: string;
  password?: string;
}

/** An address may hold a name and a password, which don't belong where the address goes. */
export function splitBrokerAddress(address: string): BrokerLogin {
  const found = LOGIN.exec(address);
  if (!found) return { url: address };
  const [login, scheme = '', username = '', password = ''] = found;
  return {
    url: scheme + address.slice(login.length),
    username: decode(username),
    password: decode(password),
  };
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    // A percent sign that stands for itself.
    return text;
  }
}
