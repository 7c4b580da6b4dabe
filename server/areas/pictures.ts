import { type Area, anyone, file } from '../area'
import { tones } from '../data/pictures'

const escapeText = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`)

/** Banners, posters, covers and faces, drawn from their words. */
export const area: Area = {
  paths: {
    '/pictures/drawn.svg': anyone(({ params }) => {
      const [width, height] = [Number(params.width) || 750, Number(params.height) || 420]
      const [from, to, ink] = tones[params.tone as keyof typeof tones] ?? tones.slate
      const [title, subtitle] = [escapeText(params.title ?? ''), escapeText(params.subtitle ?? '')]
      const isFace = [...title].length === 1
      const size = isFace ? height * 0.46 : Math.min(height * 0.16, (width * 0.84) / Math.max(6, [...title].length))
      const text = (words: string, y: number, fontSize: number, more = '') =>
        `<text x="${isFace ? width / 2 : width * 0.08}" y="${y}" font-size="${fontSize}" fill="${ink}" ${more}>${words}</text>`
      return file(
        'image/svg+xml',
        `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" font-family="Noto Sans SC, Noto Sans CJK SC, PingFang SC, sans-serif">
<defs><linearGradient id="ground" x1="0" y1="0" x2="${width}" y2="${height}" gradientUnits="userSpaceOnUse"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
<rect width="${width}" height="${height}" fill="url(#ground)"/>
${
  isFace
    ? text(title, height / 2 + size * 0.35, size, 'text-anchor="middle" font-weight="600"')
    : `<circle cx="${width * 0.88}" cy="${height * 0.2}" r="${height * 0.42}" fill="#FFFFFF" opacity="0.12"/>
<circle cx="${width * 0.72}" cy="${height * 1.02}" r="${height * 0.3}" fill="#FFFFFF" opacity="0.1"/>
${text(title, height * (subtitle ? 0.48 : 0.56), size, 'font-weight="600"')}
${text(subtitle, height * 0.48 + size * 1.2, size * 0.5, 'opacity="0.85"')}`
}
</svg>`,
      )
    }),
  },
}
