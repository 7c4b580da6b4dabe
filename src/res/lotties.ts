import honeycomb1 from './lotties/honeycomb_1.json'
import honeycomb2 from './lotties/honeycomb_2.json'
import honeycomb3 from './lotties/honeycomb_3.json'
import plandetail from './lotties/plandetail.json'
import vqAssistantNoTruning from './lotties/vq_assistant_no_truning.json'
import vqGenerateClick from './lotties/vq_generate_click.json'
import vqGenerateMask from './lotties/vq_generate_mask.json'

// Drawn by artwork/animations.ts.
export const lotties = {
  honeycomb1,
  honeycomb2,
  honeycomb3,
  vqGenerateClick,
  vqGenerateMask,
  plandetail,
  vqAssistantNoTruning,
}
