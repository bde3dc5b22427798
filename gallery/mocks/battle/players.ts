import { playerSummary } from '../builders/people';

/** The signed-in player of every mock. */
export const ME = playerSummary({
  id: 33,
  firstName: 'Anouk',
  lastName: 'Verdier-Belcastel ',
  description: 'qsdfghjklm'.repeat(7).slice(0, 67),
  globalScore: 9209,
  profilePictureId: 3774,
});

const player = (id: number, name: string, globalScore: number, profilePictureId: number) => {
  const [firstName = '', lastName = ''] = name.split(' ');
  return playerSummary({ id, firstName, lastName, globalScore, profilePictureId });
};

export const SALOME = player(63, 'Salomé Rochebrune', 4959, 3266);
export const TIAGO = { ...player(98, 'Tiago Valbrune', 4931, 5441), description: 'Salut' };
export const MAYA = player(17, 'Maya D', 5984, 194);
export const ELIOTT = player(15, 'Eliott Fontanelle', 11079, 3067);
export const INES = player(39, 'Inès Montclair', 7310, 3810);
export const NOE = player(86, 'Noé Castellane', 2875, 4523);
