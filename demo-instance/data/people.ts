export interface Person {
  id: number;
  firstName: string;
  lastName: string;
  email: string;
  globalScore: number;
}

const NAMES =
  `Ana Moreau, Ben Okafor, Chloe Marchetti, David Lindqvist, Elif Aydin, Farid Haddad, Grace Nwosu,
  Hugo Petersen, Ines Carvalho, Jonas Keller, Keiko Tanabe, Liam Gallagher, Mina Rossi, Noah Dubois, Olga Sokolova,
  Pablo Herrera, Quentin Laurent, Rosa Jimenez, Samir Patel, Tessa Vermeer, Umar Farouk, Vera Novak, Wim Jansen,
  Ximena Duarte, Yara Mansour, Zoltan Kovacs, Amelie Fontaine, Bruno Silva, Carla Bianchi, Dmitri Orlov`
    .split(',')
    .map(name => name.trim());

/** The company's colleagues; the first one is the demo player. */
export const PEOPLE: Person[] = NAMES.map((name, index) => {
  const [firstName, lastName] = name.split(' ') as [string, string];
  return {
    id: index + 1,
    firstName,
    lastName,
    email: `${firstName}.${lastName}@demo.example`.toLowerCase(),
    globalScore: 1840 - index * 57,
  };
});
