import { useEffect } from 'react';
import { announce } from '@/platform/screenReader';

/** Lets screen readers say a text that has come up or changed, wherever they are on the page. */
export function useAnnouncement(text: string | null | false | undefined): void {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}
