/** The texts that the stories of the ordering game share. */
export const TOP_LABELS = {
  topInstructionLabelOne: 'En partant du haut,',
  topInstructionLabelTwo: 'Glissez les éléments dans l ordre',
  topInstructionLabelThree: '« Du plus ancien au plus récent »',
};

export const INSTRUCTION_LABELS = ['Order the cards', 'Check the order', 'Try again'];

export const BONUS_LABELS = ['FIRST TRY BONUS: +6PTS', 'SECOND TRY BONUS: +4PTS', 'THIRD TRY BONUS: +2PTS'];
