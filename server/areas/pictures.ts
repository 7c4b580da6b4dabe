import { type Area, anyone, file } from '../area'
import { tones } from '../data/pictures'
import { dice } from '../data/random'

const escapeText = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`)

/** Draws banners, posters, covers and avatars from their texts. */
export const area: Area = {
  paths: {
    '/pictures/drawn.svg': anyone(({ params }) => {
      const [width, height] = [Number(params.width) || 750, Number(params.height) || 420]
      const [from, to, ink] = tones[params.tone as keyof typeof tones] ?? tones.slate
      const [title, subtitle] = [escapeText(params.title ?? ''), escapeText(params.subtitle ?? '')]
      const isFace = [...title].length === 1
      const share = width > 3 * height ? 0.24 : 0.16 // a banner is low, so its text takes a larger part of it
      const size = isFace ? height * 0.46 : Math.min(height * share, (width * 0.84) / Math.max(6, [...title].length))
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
    '/pictures/poster.svg': anyone(({ params }) => file('image/svg+xml', drawPoster(params))),
  },
}

function drawPoster({
  title = '',
  text = '',
  tone = '',
  name,
  position = '',
  phone = '',
}: Record<string, string>): string {
  const [from, to, ink] = tones[tone as keyof typeof tones] ?? tones.slate
  const size = Math.min(92, 640 / Math.max(5, [...title].length))
  // Each picture gets its own background.
  const chance = dice(title)
  const sun = `cx="${chance.int(180, 570)}" cy="${chance.int(500, 640)}"`
  const hills = chance.happens(0.5) ? 'transform="matrix(-1 0 0 1 750 0)"' : ''
  const card = `<rect x="40" y="1130" width="670" height="164" rx="24" fill="#FFFFFF" opacity="0.94"/>
<circle cx="124" cy="1212" r="48" fill="${from}"/>
<text x="124" y="1230" font-size="48" fill="${ink}" text-anchor="middle">${escapeText([...(name ?? '')].at(-1) ?? '')}</text>
<text x="196" y="1200" font-size="36" font-weight="600" fill="#23263A">${escapeText(name ?? '')}</text>
<text x="196" y="1246" font-size="26" fill="#85879A">${escapeText(position)} · ${escapeText(phone)}</text>`
  return `<svg xmlns="http://www.w3.org/2000/svg" width="750" height="1334" viewBox="0 0 750 1334" font-family="Noto Sans SC, Noto Sans CJK SC, PingFang SC, sans-serif">
<defs><linearGradient id="sky" x1="0" y1="0" x2="280" y2="1334" gradientUnits="userSpaceOnUse"><stop stop-color="${to}"/><stop offset="1" stop-color="${from}"/></linearGradient></defs>
<rect width="750" height="1334" fill="url(#sky)"/>
<circle ${sun} r="150" fill="#FFFFFF" opacity="0.2"/><circle ${sun} r="104" fill="#FFFFFF" opacity="0.5"/>
<g ${hills}><path d="M0 800C150 690 260 700 400 790S640 880 750 760V1334H0Z" fill="#FFFFFF" opacity="0.14"/>
<path d="M0 940C170 830 330 900 470 950S680 990 750 900V1334H0Z" fill="#FFFFFF" opacity="0.18"/>
<path d="M0 1060C200 990 420 1090 750 1010V1334H0Z" fill="${from}" opacity="0.7"/></g>
<text x="56" y="270" font-size="${size}" font-weight="700" fill="${ink}">${escapeText(title)}</text>
<rect x="60" y="310" width="72" height="6" rx="3" fill="${ink}" opacity="0.6"/>
<text x="56" y="380" font-size="34" fill="${ink}" opacity="0.85">${escapeText(text)}</text>
${name ? card : ''}
</svg>`
}
