import btnSplash from './pags/btn_splash.json'
import vqEnter from './pags/vq_enter.json'
import vqEntrance from './pags/vq_entrance.json'
import vqLoop from './pags/vq_loop.json'

// Drawn by artwork/animations.ts. `btnSplash` is a button without text: the screen puts a white text over it.
export const pags = { btnSplash, vqEnter, vqLoop, vqEntrance }
