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

export const picture = (title: string, options: PictureOptions = {}) => drawn('drawn', { title, ...options })

type AdvisorCard = { name: string; position: string; phone: string }
export type PosterOptions = { title: string; text: string; tone: PictureTone } & Partial<AdvisorCard>
/** A poster with the proportions of a phone. With a name, that advisor's card is at its end. */
export const posterPicture = (options: PosterOptions) => drawn('poster', options)

function drawn(kind: string, options: Record<string, string | number | undefined>): string {
  const given = Object.entries(options).filter(([, value]) => value !== undefined)
  return `/pictures/${kind}.svg?${new URLSearchParams(given.map(([name, value]) => [name, String(value)]))}`
}

const avatarTones = ['gold', 'slate', 'blue', 'green', 'coral'] as const

/** A square with the last character of the name. The app makes it round. */
export const avatar = (name: string) =>
  picture(name.slice(-1), {
    width: 200,
    height: 200,
    tone: avatarTones[(name.codePointAt(name.length - 1) ?? 0) % avatarTones.length],
  })
