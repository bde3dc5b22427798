import { get, open, post, refusal } from '../http.ts';
import { type Account, showPlayer, type World } from '../world.ts';

const signedIn = (world: World, account: Account) => ({
  user: showPlayer(account),
  token: { id: world.signIn(account), userId: account.id },
});

export const playerRoutes = [
  get('/api/Players/me', ({ account, token }) => ({ user: showPlayer(account), token: { id: token } })),
  open(
    post('/api/Players/loginPlayer', ({ body, world }) => {
      const account = world.findByEmail(body.email);
      const isRight = account?.password === body.password;
      return account && isRight ? signedIn(world, account) : refusal(401, '18', 18);
    }),
  ),
  post('/api/Players/logout', ({ world, token }) => world.signOut(token)),
];
