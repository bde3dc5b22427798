import { Path } from '@/platform/media/svg';
import { Glyph } from '../Glyph';
import { makeDrawing } from '../makeDrawing';
import { arc, bar, blob, box, burst, disc, outline, shape } from '../shapes';

const PAGE = box(88, 64, 125, 139);
const BUBBLE = box(186, 46, 84, 62, 12);
const APPLE = [213, 186, 14, 234, 193, 4, 255, 186, 14, 254, 214, 14, 244, 227, 8, 224, 227, 8, 214, 214, 14];

export const Onboarding1 = makeDrawing(320, 290, ([white, pale, light, medium, dark]) => (
  <>
    <Path fill={dark} d={blob([74, 92, 130, 44, 208, 50, 258, 110, 262, 190, 206, 240, 104, 236, 50, 166])} />
    <Path fill={medium} d={shape(PAGE)} />
    <Path fill={light} d={bar(150, 82, 176, 82)} />
    <Path fill={dark} d={outline(PAGE)} />
    <Path
      fill={dark}
      d={
        bar(90, 99, 211, 99) +
        bar(90, 134, 211, 134, 4) +
        bar(90, 169, 211, 169, 4) +
        bar(130, 99, 130, 201, 4) +
        bar(171, 99, 171, 201, 4)
      }
    />
    <Glyph name="favorite" x={110} y={117} size={26} fill={light} />
    <Path fill={light} d={bar(182, 181, 202, 181) + bar(182, 191, 194, 191)} />
    <Path fill={dark} d={shape(box(118, 55, 13, 28, 6.5), 3)} />
    <Path fill={medium} d={shape(box(118, 55, 13, 28, 6.5))} />
    <Path fill={light} d={bar(122, 61, 122, 69, 3)} />

    <Path fill={dark} d={`${shape(BUBBLE, 4)}M200 108H234L194 130Z`} transform="translate(1 2)" />
    <Path fill={white} d={shape(BUBBLE)} />
    <Path
      fill={light}
      d="M186 70V96A12 12 0 0 0 198 108 H250C218 106 192 100 186 70ZM206 106L200 122L226 106Z"
    />
    <Path fill={dark} d={shape([216, 61, 4, 244, 77, 4, 216, 93, 4])} />
    <Path fill={dark} d={burst(268, 48, -45, 14)} />

    <Path fill={dark} d={shape(box(92, 226, 176, 28, 8))} />
    <Path fill={medium} d={shape([102, 232, 0, 268, 232, 0, 268, 248, 0, 102, 248, 8])} />
    <Path fill={light} d={bar(112, 243, 262, 243, 3)} />
    <Path fill={dark} d={shape(box(52, 200, 156, 28, 8))} />
    <Path fill={white} d={shape([62, 206, 8, 208, 206, 0, 208, 222, 0, 62, 222, 8])} />
    <Path fill={light} d="M62 214C70 219 120 220 208 219V222H70A8 8 0 0 1 62 214Z" />
    <Path fill={dark} d={bar(84, 213, 200, 213, 2.5)} />
    <Path fill={dark} d="M173 222H193V252L183 244L173 252Z" />
    <Path fill={medium} d="M176 222H190V246L183 240L176 246Z" />

    <Path
      fill={dark}
      d={
        shape(box(60, 184, 54, 18, 6), 3) +
        shape(box(70, 176, 34, 12, 5), 3) +
        bar(87, 150, 87, 176, 13) +
        disc(87, 140, 14.5)
      }
    />
    <Path
      fill={medium}
      d={shape(box(60, 186, 54, 14, 5)) + shape(box(70, 176, 34, 10, 4)) + bar(87, 150, 87, 172, 7)}
    />
    <Path fill={light} d={disc(87, 140, 11.5) + bar(68, 193, 84, 193, 3)} />
    <Path fill={pale} d={arc(87, 140, 7, 190, 250, 3)} />

    <Path fill={medium} d={shape(APPLE)} />
    <Path fill={dark} d={outline(APPLE)} />
    <Path fill={light} d={arc(229, 200, 8, 180, 250, 4)} />
    <Path fill={dark} d={bar(234, 192, 236, 182, 4)} />
    <Path fill={light} d="M237 186C238 175 246 172 256 173C255 183 248 189 237 186Z" />
  </>
));
