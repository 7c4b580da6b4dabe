/*
 * Draws the tiles behind advisors' certificates, a picture for an empty list and two small marks.
 * The tiles share one layout and differ in tints, line color and sign. The line color gets alpha
 * digits added, so it must be a six-digit hex value.
 */
import { at, disc, emoji, fill, frame, icon, inset, linear, over, paint, picture, raised } from '../kit'
import { circle, clipped } from '../scenery'

// Certificates of advisors. Name and number stand in the middle of a tile.

const tile = (name: string, tints: [string, string], line: string, sign: string) =>
  picture(
    `icCertification${name}Bg`,
    168,
    126,
    clipped(
      8,
      over(
        fill(linear(tints, 40)),
        inset(6, frame(`${line}73`, 5, 1)),
        at(118, 78, 62, 62, icon(sign, `${line}40`, 'fill')),
        circle(0, 0, 30, `${line}26`),
      ),
    ),
  )

/**
 * On a tile of 168 by 126 the sign reaches to 180 and 140, and the circle is centred on the corner
 * at 0, 0. The clip cuts both at the rounded edge, so without it they would stick out of the card.
 */
export const pictures = [
  tile('Employed', ['#FFF9EA', '#F3E0B0'], '#C69B3A', 'certificate'),
  tile('Financial', ['#F0F6FF', '#CFE0FB'], '#5B86E6', 'chart-pie-slice'),
  tile('Analyst', ['#F6F2FF', '#DDD3F8'], '#8A6FE8', 'chart-line-up'),
  tile('Insurance', ['#EEFAF5', '#C9EBDC'], '#2FA37C', 'shield-check'),
  tile('Finance', ['#FFF4EF', '#F9D9CC'], '#E0765A', 'bank'),

  picture(
    'icCertificationEmpty',
    180,
    130,
    over(
      circle(90, 66, 60, '#FBF1D9'),
      at(
        38,
        26,
        104,
        78,
        raised(
          over(
            fill(paint.white, 8),
            inset(5, frame('#E4D397', 5, 1.2)),
            at(32, 18, 40, 6, fill('#E4C777', 3)),
            at(22, 32, 60, 4, fill('#E6E7ED', 2)),
            at(28, 42, 48, 4, fill('#E6E7ED', 2)),
          ),
        ),
      ),
      at(104, 66, 46, 46, emoji('rosette')),
      at(18, 30, 26, 26, emoji('sparkles')),
    ),
  ),
  picture('icCertificationDelete', 18, 18, over(disc(paint.positive), inset(4, icon('x', paint.white, 'bold')))),
  picture('icCertificationError', 16, 16, icon('warning-circle', '#E94543', 'fill')),
]
