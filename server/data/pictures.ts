/**
 * Pictures as the company's servers would send them: `picture('稳健起航', { subtitle: '...', width: 700, height: 300 })`
 * gives the address of a drawn one, which areas/pictures.ts answers.
 */
export type PictureOptions = { subtitle?: string; width?: number; height?: number; tone?: PictureTone }
export type PictureTone = keyof typeof tones

export const tones = {
  gold: ['#C69B3A', '#E4D397', '#3A2F14'],
  slate: ['#313345', '#50536B', '#E4D397'],
  blue: ['#59AFDB', '#5F6FEE', '#FFFFFF'],
  green: ['#2FA37C', '#8FD3B6', '#FFFFFF'],
  coral: ['#E0765A', '#F2B59F', '#FFFFFF'],
} as const

export function picture(title: string, { subtitle, width, height, tone }: PictureOptions = {}): string {
  const options = Object.entries({ title, subtitle, width, height, tone }).filter(([, value]) => value !== undefined)
  return `/pictures/drawn.svg?${new URLSearchParams(options.map(([name, value]) => [name, String(value)]))}`
}

const avatarTones = ['gold', 'slate', 'blue', 'green', 'coral'] as const

/** A round face is left to the app; this is a square with the name's last character. */
export const avatar = (name: string) =>
  picture(name.slice(-1), {
    width: 200,
    height: 200,
    tone: avatarTones[(name.codePointAt(name.length - 1) ?? 0) % avatarTones.length],
  })
